import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

const style = { flex: 1 } as const

/** The room that a picture has; undefined until it is measured. `messen` goes onto the box. */
export function useFlaeche() {
  const [flaeche, setFlaeche] = useState<{ breite: number; hoehe: number }>()
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setFlaeche({ breite: layout.width, hoehe: layout.height })
  return { flaeche, messen: { style, onLayout } }
}
