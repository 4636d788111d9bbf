import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'

/** How far a touch has gone, and how fast it goes. */
export function useWeg() {
  const start = useRef({ x: 0, y: 0 })
  const letzte = useRef({ y: 0, um: 0, vy: 0 })
  return {
    beginnen({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent) {
      start.current = { x: pageX, y: pageY }
      letzte.current = { y: pageY, um: timestamp, vy: 0 }
    },
    bisher({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent) {
      const { y, um, vy } = letzte.current
      // The finger lifts where it last moved: that speed counts.
      const neu = timestamp > um && pageY !== y ? (pageY - y) / (timestamp - um) : vy
      letzte.current = { y: pageY, um: timestamp, vy: neu }
      return { dx: pageX - start.current.x, dy: pageY - start.current.y, vy: neu }
    },
  }
}
