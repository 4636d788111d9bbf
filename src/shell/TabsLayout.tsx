/*
 * Adds nothing around the screens: `Slot` renders the matching child route.
 */
import { Slot } from 'expo-router'

export function TabsLayout() {
  return <Slot />
}
