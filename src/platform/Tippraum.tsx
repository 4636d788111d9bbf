import { type Ref, useState } from 'react'
import {
  type Insets,
  type LayoutChangeEvent,
  Pressable,
  type PressableProps,
  type ViewInstance,
} from 'react-native'

export interface TippraumProps extends PressableProps {
  /** The least width and height that answer to a finger, however small the thing looks. */
  mindestens: number
  /** Neighbours stand close on both sides, and would lose their edges to it: its reach grows in height alone. */
  dicht?: boolean
  ref?: Ref<ViewInstance>
}

/** Something to press whose reach is wider than its looks, and takes no room for it. */
export function Tippraum({ mindestens, dicht, onLayout, ...druck }: TippraumProps) {
  const [fehlt, setFehlt] = useState<Insets>()

  function messen(ereignis: LayoutChangeEvent) {
    const { width, height } = ereignis.nativeEvent.layout
    const seite = dicht ? 0 : Math.max(0, (mindestens - width) / 2)
    const oben = Math.max(0, (mindestens - height) / 2)
    // Most are large enough, and need no second draw.
    if (seite || oben || fehlt) setFehlt({ left: seite, right: seite, top: oben, bottom: oben })
    onLayout?.(ereignis)
  }

  return <Pressable hitSlop={fehlt} {...druck} onLayout={messen} />
}
