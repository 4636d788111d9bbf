import { type ReactNode, useState } from 'react'
import { View } from 'react-native'

/** Stays as high as the highest step so far: the logo above keeps its place when a smaller one follows. */
export function Schrittraum({ children }: { children: ReactNode }) {
  const [hoehe, setHoehe] = useState(0)
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setHoehe(Math.max(hoehe, layout.height))}
      style={{ minHeight: hoehe }}
    >
      {children}
    </View>
  )
}
