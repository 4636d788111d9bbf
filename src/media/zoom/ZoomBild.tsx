import { type ReactNode, useRef } from 'react'
import { Animated, type GestureResponderEvent, StyleSheet, View, type ViewInstance } from 'react-native'
import type { Quelle } from '@/platform/medien/geschuetzt'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { useZoom } from './useZoom'

interface Props {
  quelle?: Quelle
  breite: number
  hoehe: number
  label?: string
  /** Radius of a blur. */
  weich?: number
  doppel?: boolean
  onZoom?: (gezoomt: boolean) => void
  onZu?: () => void
  onFehler?: () => void
  /** Lies over the picture and moves along. */
  children?: ReactNode
}

/** A picture seen whole, which two fingers or two taps bring closer. */
export function ZoomBild(props: Props) {
  const { quelle, breite, hoehe, label, weich, doppel = true, onZoom, onZu, onFehler, children } = props
  const zoom = useZoom({ breite, hoehe, doppel, onZoom, onZu })
  const box = useRef<ViewInstance>(null)
  const weg = useWeg()
  const masse = { width: breite, height: hoehe }
  return (
    <View
      ref={box}
      style={[stil.box, masse]}
      onLayout={() => zoom.vermessen(box.current)}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(beruehrung) => {
        weg.beginnen(beruehrung)
        zoom.griff(beruehrung)
      }}
      onResponderMove={(beruehrung) => zoom.bewegen(beruehrung, weg.bisher(beruehrung))}
      onResponderRelease={(beruehrung) => zoom.loslassen(beruehrung, weg.bisher(beruehrung))}
      onResponderTerminate={zoom.abbrechen}
    >
      <Animated.View style={[masse, { transform: zoom.transform }]}>
        <Schutzbild ganz quelle={quelle} label={label} weich={weich} onFehler={onFehler} style={masse} />
        {children}
      </Animated.View>
    </View>
  )
}

/** How far a touch has gone, and how fast it goes. */
function useWeg() {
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

const stil = StyleSheet.create({ box: { overflow: 'hidden' } })
