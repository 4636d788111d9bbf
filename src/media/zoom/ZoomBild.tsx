import { type ReactNode, useRef } from 'react'
import { Animated, StyleSheet, View, type ViewInstance } from 'react-native'
import type { Quelle } from '@/platform/medien/geschuetzt'
import { GrossesBild } from '../medium/GrossesBild'
import { useWeg } from './useWeg'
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
  /** Lies over the picture and moves along. */
  children?: ReactNode
}

/** A picture seen whole, which two fingers or two taps bring closer. */
export function ZoomBild(props: Props) {
  const { quelle, breite, hoehe, label, weich, doppel = true, onZoom, onZu, children } = props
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
        <GrossesBild quelle={quelle} label={label} weich={weich} masse={masse}>
          {children}
        </GrossesBild>
      </Animated.View>
    </View>
  )
}

const stil = StyleSheet.create({ box: { overflow: 'hidden' } })
