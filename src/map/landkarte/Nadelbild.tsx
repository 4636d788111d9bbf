import { Pressable, View } from 'react-native'
import type { Nadel } from './typen'

/** A pin as it is drawn, and tapped where there is more to see. */
export function Nadelbild({ nadel: { breite, hoehe, label, onPress, inhalt } }: { nadel: Nadel }) {
  const kasten = { width: breite, height: hoehe }
  if (!onPress)
    return (
      <View role="img" aria-label={label} style={[kasten, { pointerEvents: 'none' }]}>
        {inhalt}
      </View>
    )
  return (
    <Pressable role="button" aria-label={label} onPress={onPress} style={kasten}>
      {inhalt}
    </Pressable>
  )
}
