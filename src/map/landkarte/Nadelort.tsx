import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import type { Kamera } from '../ansicht/kamera'
import { KACHEL, weltPx } from '../ansicht/projektion'
import { Nadelbild } from './Nadelbild'
import type { Nadel } from './typen'

interface Props {
  nadel: Nadel
  kamera: SharedValue<Kamera>
  breite: number
  hoehe: number
}

/** A pin stays on its place while the map moves, and as large as it is. */
export function Nadelort({ nadel, kamera, breite, hoehe }: Props) {
  const { lat, lon, ankerX, ankerY } = nadel
  const { x, y } = weltPx(lat, lon, 0)
  const ort = useAnimatedStyle(() => {
    const da = kamera.get()
    const welt = KACHEL * 2 ** da.z
    return {
      transform: [
        { translateX: (x / KACHEL - da.x) * welt + breite / 2 - ankerX },
        { translateY: (y / KACHEL - da.y) * welt + hoehe / 2 - ankerY },
      ],
    }
  })
  return (
    <Animated.View style={[stil.ort, ort]}>
      <Nadelbild nadel={nadel} />
    </Animated.View>
  )
}

const stil = StyleSheet.create({
  ort: { position: 'absolute', top: 0, left: 0, pointerEvents: 'box-none' },
})
