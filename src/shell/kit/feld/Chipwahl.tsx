import { StyleSheet, View } from 'react-native'
import { ABSTAND } from '../../masse'
import { Schrift } from '../Schrift'
import { Chip } from './Chip'
import { Pille } from './Pille'

interface Props<W extends string | number> {
  /** What it asks, above the answers. */
  titel?: string
  /** The same for the screen reader alone, where the words stand there already. */
  name?: string
  werte: readonly (readonly [wert: W, text: string])[]
  wert: W | null | undefined
  onWahl: (wert: W) => void
  /** Larger ones, where the screen is about this choice. */
  gross?: boolean
}

/** One answer out of a few, side by side. */
export function Chipwahl<W extends string | number>({
  titel,
  name = titel,
  werte,
  wert,
  onWahl,
  gross,
}: Props<W>) {
  const Knopf = gross ? Pille : Chip
  return (
    <View style={stil.frage}>
      {titel ? (
        <Schrift role="heading" aria-level={3} staerke={700}>
          {titel}
        </Schrift>
      ) : null}
      <View role="radiogroup" aria-label={name} style={stil.reihe}>
        {werte.map(([einer, text]) => (
          <Knopf key={einer} rolle="radio" text={text} an={einer === wert} onPress={() => onWahl(einer)} />
        ))}
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  frage: { gap: ABSTAND.s },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
