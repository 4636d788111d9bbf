import type { ComponentProps } from 'react'
import { ScrollView } from 'react-native'

/**
 * What lies side by side and rolls. Its buttons are stops of the keyboard's, the row itself is none; one that holds
 * nothing to tap needs `tabIndex={0}`, or no keyboard could move it.
 */
export const Rollreihe = (props: ComponentProps<typeof ScrollView>) => (
  <ScrollView tabIndex={-1} horizontal showsHorizontalScrollIndicator={false} {...props} />
)
