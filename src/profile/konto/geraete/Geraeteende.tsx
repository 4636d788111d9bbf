import { StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

/** Signs another device out. */
export const Geraeteende = ({ geraet, onPress }: { geraet: string; onPress: () => void }) => (
  <Tippflaeche
    role="button"
    aria-label={`${geraet}: ${t('konto.abmelden', 'abmelden')}`}
    onPress={onPress}
    style={[stil.pille, { borderColor: F.linie, backgroundColor: F.nacht }]}
  >
    <Schrift art="neben" staerke={600} farbe="nebel">
      {t('konto.abmelden', 'abmelden')}
    </Schrift>
  </Tippflaeche>
)

const stil = StyleSheet.create({
  pille: {
    paddingVertical: ABSTAND.s,
    paddingHorizontal: ABSTAND.m,
    borderRadius: R.pille,
    borderWidth: 1,
  },
})
