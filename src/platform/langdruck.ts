import type { PressableProps } from 'react-native'

/** A long press on a `Pressable`; `name` tells the screen reader what it does. */
export const langdruck = (name: string, aktion: () => void): PressableProps => ({
  onLongPress: aktion,
  accessibilityActions: [{ name: 'longpress', label: name }],
  onAccessibilityAction: aktion,
})
