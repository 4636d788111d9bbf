import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import { verschoben } from '../../editor/lageAendern'
import { istTipp } from './masse'

interface Props {
  x: number
  y: number
  /** The picture's drawn size; 0 until it is measured. */
  box: { w: number; h: number }
  onMove: (x: number, y: number) => void
  onTap?: () => void
  children: ReactNode
}

/** A handle for what lies on a picture. It stays where `x` and `y` say: the caller keeps its place. */
export function Ziehbar({ x, y, box, onMove, onTap, children }: Props) {
  const anfang = useRef({ x, y })
  const weg = useRef({ dx: 0, dy: 0 })
  const ziehen = usePanGesture({
    runOnJS: true,
    minDistance: 0,
    maxPointers: 1,
    onBegin: () => {
      anfang.current = { x, y }
      weg.current = { dx: 0, dy: 0 }
    },
    onUpdate: ({ translationX: dx, translationY: dy }) => {
      weg.current = { dx, dy }
      if (!box.w || !box.h) return
      const neu = verschoben(anfang.current, dx, dy, box, 0.05)
      onMove(neu.x, neu.y)
    },
    // A finger that never moved ends here alone: on phones the drag has not become active.
    onFinalize: () => {
      if (istTipp(weg.current.dx, weg.current.dy)) onTap?.()
    },
  })
  return (
    <GestureDetector gesture={ziehen}>
      <View
        role={onTap && 'button'}
        style={[stil.griff, { left: x * box.w - BREITE / 2, top: y * box.h - UEBER }]}
      >
        {children}
      </View>
    </GestureDetector>
  )
}

const BREITE = 160
const UEBER = 20

const stil = StyleSheet.create({ griff: { position: 'absolute', width: BREITE, alignItems: 'center' } })
