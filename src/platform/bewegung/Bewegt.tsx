import { type ReactNode, useCallback, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useFokus } from '@/platform/useFokus'

/** One run of a movement that begins again at its end. Keep it: another object starts another run. */
export interface Lauf {
  ms: number
  /** Eased in and out over the whole run. */
  weich?: boolean
  spuren: Partial<Record<Eigenschaft, Spur>>
}

/**
 * The way of one property: its values at rising points of the run from 0 to 1, linear between them. It jumps at a
 * point named twice.
 */
export interface Spur {
  bei: number[]
  wert: number[]
}

/** Lengths in points, turns in degrees. */
export type Eigenschaft = 'translateX' | 'translateY' | 'rotate' | 'rotateY' | 'scale' | 'scaleY' | 'opacity'

interface Props {
  /** Without one the box stands still. */
  lauf?: Lauf
  /** It takes all the room around it. */
  fuellt?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Moves its content beside the app's own thread, while no other screen lies over its own. */
export function Bewegt({ lauf, fuellt, style, children }: Props) {
  const [zeit] = useState(() => new Animated.Value(0))

  useFokus(
    useCallback(() => {
      if (!lauf) return
      const schleife = Animated.loop(
        Animated.timing(zeit, {
          toValue: 1,
          duration: lauf.ms,
          easing: lauf.weich ? Easing.inOut(Easing.ease) : Easing.linear,
          useNativeDriver: true,
        }),
      )
      schleife.start()
      return () => {
        schleife.stop()
        zeit.setValue(0)
      }
    }, [lauf, zeit]),
  )

  return (
    <Animated.View style={[fuellt && stil.voll, style, lauf && gestalt(lauf, zeit)]}>
      {children}
    </Animated.View>
  )
}

function gestalt({ spuren }: Lauf, zeit: Animated.Value) {
  const { opacity, ...bewegung } = spuren
  const stand = ({ bei, wert }: Spur, einheit = '') =>
    einheit
      ? zeit.interpolate({ inputRange: bei, outputRange: wert.map((zahl) => zahl + einheit) })
      : zeit.interpolate({ inputRange: bei, outputRange: wert })
  const transform = Object.entries(bewegung).map(([name, spur]) => ({
    [name]: stand(spur, name.startsWith('rotate') ? 'deg' : ''),
  }))
  return {
    transform: [{ perspective: 400 }, ...transform] as unknown as ViewStyle['transform'],
    ...(opacity && { opacity: stand(opacity) }),
  }
}

const stil = StyleSheet.create({ voll: { flex: 1 } })
