import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native'
import { F } from '../thema'

interface Props {
  titel: string
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** A button that is nothing but its words, for the lesser choice beside others. */
export function Textknopf({ titel, onPress, style }: Props) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [stil.knopf, pressed && stil.gedrueckt, style]}
    >
      <Text style={[stil.titel, { color: F.korall }]}>{titel}</Text>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  knopf: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  gedrueckt: { opacity: 0.6 },
  titel: { fontSize: 15, fontWeight: '700' },
})
