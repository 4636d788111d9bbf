import { StyleSheet, View } from 'react-native'
import { ABSTAND } from '@/shell/masse'
import { Wahl } from './Wahl'

interface Props {
  label: string
  werte: readonly (readonly [wert: string, text: string])[]
  wert: string
  setzen: (wert: string) => void
}

/** A column of choices; the empty value stands for none of them. */
export const Auswahl = ({ label, werte, wert, setzen }: Props) => (
  <View role="radiogroup" aria-label={label} style={stil.spalte}>
    {werte.map(([einer, text]) => (
      <Wahl key={einer} text={text} an={einer === wert} onPress={() => setzen(einer)} />
    ))}
  </View>
)

const stil = StyleSheet.create({ spalte: { gap: ABSTAND.s } })
