import { type ReactNode, useEffect, useRef, useState } from 'react'
import { View, type ViewInstance } from 'react-native'
import { useZeigen } from '@/shell/kit/seite/Rollraum'

/**
 * Stays as high as the highest step so far: the logo above keeps its place when a smaller one follows. Each step is
 * shown from its beginning, however far down the button was that led to it.
 */
export function Schrittraum({ schritt, children }: { schritt: string; children: ReactNode }) {
  const [hoehe, setHoehe] = useState(0)
  const raum = useRef<ViewInstance>(null)
  const gezeigt = useRef(schritt)
  const zeigen = useZeigen()

  useEffect(() => {
    if (gezeigt.current !== schritt) zeigen(raum.current)
    gezeigt.current = schritt
  }, [schritt, zeigen])

  return (
    <View
      ref={raum}
      onLayout={({ nativeEvent: { layout } }) => setHoehe(Math.max(hoehe, layout.height))}
      style={{ minHeight: hoehe }}
    >
      {children}
    </View>
  )
}
