import { StyleSheet, View } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, BREITE } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Stand } from './useVerlauf'

interface Props {
  text: string
  anfrage: NonNullable<Stand['anfrage']>
  laeuft: boolean
  onEntscheiden: (anfrage: string, wie: 'annehmen' | 'ablehnen') => void
}

/** A request that is still open, above the few words that came with it. */
export function AnfrageKarte({ text, anfrage: { id, an_mich }, laeuft, onEntscheiden }: Props) {
  return (
    <View style={stil.rand}>
      <View style={[stil.karte, { backgroundColor: F.pflaume, borderColor: an_mich ? F.korall : F.linie }]}>
        <Schrift>{text}</Schrift>
        {an_mich ? (
          <View style={stil.knoepfe}>
            <Knopf
              klein
              titel={t('pe.annehmen', 'Annehmen')}
              disabled={laeuft}
              onPress={() => onEntscheiden(id, 'annehmen')}
            />
            <Knopf
              klein
              leise
              titel={t('pe.ablehnen', 'Ablehnen')}
              disabled={laeuft}
              onPress={() => onEntscheiden(id, 'ablehnen')}
            />
          </View>
        ) : null}
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  rand: {
    width: '100%',
    maxWidth: BREITE.liste,
    alignSelf: 'center',
    paddingHorizontal: ABSTAND.m,
    paddingTop: ABSTAND.m,
  },
  karte: { gap: ABSTAND.m, padding: ABSTAND.l, borderRadius: 18, borderWidth: 1 },
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
