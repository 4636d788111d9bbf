import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { vorgelesenerTipp } from '@/platform/eingabe/vorleser'
import { verschoben } from '../../editor/lageAendern'
import { useWeg } from '../../zoom/useWeg'
import { istTipp, stelle } from './masse'

interface Props {
  /** What the screen reader calls it, where its words don't say what a tap does. */
  name?: string
  x: number
  y: number
  /** The picture's drawn size; 0 until it is measured. */
  box: { w: number; h: number }
  /** How wide its content may get, on a picture 360 wide. */
  breite?: number
  onMove: (x: number, y: number) => void
  onTap?: () => void
  children: ReactNode
}

/** A handle for what lies on a picture. It stays where `x` and `y` say: the caller keeps its place. */
export function Ziehbar({ name, x, y, box, breite, onMove, onTap, children }: Props) {
  const anfang = useRef({ x, y })
  const weg = useWeg()
  return (
    <View style={[stil.platz, stelle({ x, y }, box, breite)]}>
      <View
        role={onTap && 'button'}
        {...(onTap && vorgelesenerTipp(onTap))}
        aria-label={name}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(beruehrung) => {
          anfang.current = { x, y }
          weg.beginnen(beruehrung)
          // On phones this keeps a list around the picture from scrolling.
          return true
        }}
        onResponderMove={(beruehrung) => {
          if (!box.w || !box.h) return
          const { dx, dy } = weg.bisher(beruehrung)
          const neu = verschoben(anfang.current, dx, dy, box, 0.05)
          onMove(neu.x, neu.y)
        }}
        onResponderRelease={(beruehrung) => {
          const { dx, dy } = weg.bisher(beruehrung)
          if (istTipp(dx, dy)) onTap?.()
        }}
        style={stil.griff}
      >
        {children}
      </View>
    </View>
  )
}

/** Else a browser scrolls the page with the finger. Phones don't know it, nor do the types. */
const OHNE_ROLLEN = { touchAction: 'none' }

const stil = StyleSheet.create({
  // Beside a short text others can be touched.
  platz: { alignItems: 'center', pointerEvents: 'box-none' },
  griff: { alignItems: 'center', userSelect: 'none', ...OHNE_ROLLEN },
})
