import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Schrift } from './Schrift'
import { Tippflaeche } from './Tippflaeche'

interface Props {
  titel: string
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** A button that is nothing but its words, for the lesser choice beside others. */
export function Textknopf({ titel, onPress, style }: Props) {
  return (
    <Tippflaeche
      role="button"
      onPress={onPress}
      style={({ pressed }) => [stil.knopf, pressed && stil.gedrueckt, style]}
    >
      <Schrift art="neben" staerke={700} farbe="korall">
        {titel}
      </Schrift>
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  knopf: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  gedrueckt: { opacity: 0.6 },
})
