import { StyleSheet, Text, View } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { ChatVerlauf } from '../typen'

interface Props {
  text: string
  anfrage: NonNullable<ChatVerlauf['anfrage']>
  laeuft: boolean
  onEntscheiden: (anfrage: string, wie: 'annehmen' | 'ablehnen') => void
}

/** A request that is still open, above the few words that came with it. */
export function AnfrageKarte({ text, anfrage: { id, an_mich }, laeuft, onEntscheiden }: Props) {
  return (
    <View style={[stil.karte, { backgroundColor: F.pflaume, borderColor: an_mich ? F.korall : F.linie }]}>
      <Text style={[stil.text, { color: F.milch }]}>{text}</Text>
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
  )
}

const stil = StyleSheet.create({
  karte: {
    gap: 10,
    marginHorizontal: 12,
    marginTop: 10,
    padding: 14,
    borderRadius: R.mittel,
    borderWidth: 1,
  },
  text: { fontSize: 15, lineHeight: 21 },
  knoepfe: { flexDirection: 'row', gap: 10 },
})
