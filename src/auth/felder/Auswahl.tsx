import { StyleSheet, View } from 'react-native'
import { Pille } from '@/shell/kit/feld/Pille'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'

interface Props<W extends string> {
  titel: string
  /** The text of each choice. */
  texte: Partial<Record<W, string>>
  wert: W | undefined
  setzen: (wert: W) => void
}

/** A question with one answer out of a few. */
export const Auswahl = <W extends string>({ titel, texte, wert, setzen }: Props<W>) => (
  <View style={stil.gruppe}>
    <Schrift art="neben" staerke={600}>
      {titel}
    </Schrift>
    <View role="radiogroup" aria-label={titel} style={stil.reihe}>
      {(Object.entries(texte) as [W, string][]).map(([einer, text]) => (
        <Pille key={einer} rolle="radio" text={text} an={einer === wert} onPress={() => setzen(einer)} />
      ))}
    </View>
  </View>
)

const stil = StyleSheet.create({
  gruppe: { gap: ABSTAND.s },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
