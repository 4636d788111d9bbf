import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Schrift } from './Schrift'
import { Tippflaeche } from './Tippflaeche'

interface Props {
  titel: string
  onPress: () => void
  /** In the middle of a column whose other buttons fill it. */
  mittig?: boolean
  style?: StyleProp<ViewStyle>
}

/** A button that is nothing but its words, for the lesser choice beside others. */
export function Textknopf({ titel, onPress, mittig, style }: Props) {
  return (
    <Tippflaeche
      role="button"
      onPress={onPress}
      style={({ pressed }) => [stil.knopf, mittig && stil.mittig, pressed && stil.gedrueckt, style]}
    >
      <Schrift art="neben" staerke={700} farbe="korall" style={mittig && stil.text}>
        {titel}
      </Schrift>
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  knopf: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  mittig: { alignSelf: 'center' },
  text: { textAlign: 'center' },
  gedrueckt: { opacity: 0.6 },
})
