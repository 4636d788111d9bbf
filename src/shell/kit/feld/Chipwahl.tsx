import { StyleSheet, View } from 'react-native'
import { ABSTAND } from '../../masse'
import { Chip } from './Chip'
import { Pille } from './Pille'

interface Props<W extends string | number> {
  /** What it asks, for the screen reader. */
  name?: string
  werte: readonly (readonly [wert: W, text: string])[]
  wert: W | null | undefined
  onWahl: (wert: W) => void
  /** Larger ones, where the screen is about this choice. */
  gross?: boolean
}

/** One answer out of a few, side by side. */
export function Chipwahl<W extends string | number>({ name, werte, wert, onWahl, gross }: Props<W>) {
  const Knopf = gross ? Pille : Chip
  return (
    <View role="radiogroup" aria-label={name} style={stil.reihe}>
      {werte.map(([einer, text]) => (
        <Knopf key={einer} rolle="radio" text={text} an={einer === wert} onPress={() => onWahl(einer)} />
      ))}
    </View>
  )
}

const stil = StyleSheet.create({ reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s } })
