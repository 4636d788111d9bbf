import { StyleSheet, View } from 'react-native'
import { Pille } from '@/shell/kit/feld/Pille'
import { ABSTAND } from '@/shell/masse'
import { Frage } from './Frage'

interface Props<W extends string> {
  titel: string
  /** The text of each choice. */
  texte: Partial<Record<W, string>>
  wert: W | undefined
  setzen: (wert: W) => void
}

/** A question with one answer out of a few. */
export const Auswahl = <W extends string>({ titel, texte, wert, setzen }: Props<W>) => (
  <Frage titel={titel}>
    <View role="radiogroup" aria-label={titel} style={stil.reihe}>
      {(Object.entries(texte) as [W, string][]).map(([einer, text]) => (
        <Pille key={einer} rolle="radio" text={text} an={einer === wert} onPress={() => setzen(einer)} />
      ))}
    </View>
  </Frage>
)

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
