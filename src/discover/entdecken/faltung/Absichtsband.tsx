import { StyleSheet, View } from 'react-native'
import type { Absichtswahl } from '@/rooms/typen'
import { useDaten } from '@/shell/daten/useDaten'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'

/** Leads to the broad choices, until the member has made one. */
export function Absichtsband() {
  const gehen = useGehen()
  const { an } = useFunktionen()
  const { daten } = useDaten<Absichtswahl>(an('absicht') ? '/me/absicht' : null)
  if (!daten || daten.gewaehlt?.length) return null
  return (
    <Tippflaeche
      role="button"
      onPress={() => gehen('/absicht')}
      style={[stil.band, { backgroundColor: F.pflaume, borderColor: F.linie }]}
    >
      <Icon name="sparkles" size={20} color={F.korallText} />
      <View style={stil.worte}>
        <Schrift staerke={700}>{t('ui.absicht_titel', 'Was möchtest du?')}</Schrift>
        <Schrift art="klein" farbe="nebel">
          {t(
            'ui.absicht_kurz',
            'Daten, Leute treffen, Touren, Kartenspielen — wähle, und wir zeigen dir die Richtigen.',
          )}
        </Schrift>
      </View>
      <Icon name="chevron-forward" size={18} color={F.nebel} />
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    marginHorizontal: RAND,
    padding: ABSTAND.m,
    borderWidth: 1,
    borderRadius: R.mittel,
  },
  worte: { flex: 1 },
})
