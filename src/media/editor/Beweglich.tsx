import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useRotationGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Icon } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { amGriff, gewendet, klemmen, type Lage, verschoben } from './lageAendern'

interface Props {
  /** What the screen reader calls it. */
  name: string
  lage: Lage
  /** The picture's size. */
  box: { w: number; h: number }
  /** So near to the picture's edge its point may come. */
  rand: number
  /** From its point to its upper left corner; without one its middle lies there. */
  ecke?: { left: number; top: number }
  /** It reaches from edge to edge, and moves up and down alone. */
  fest?: boolean
  /** The side of the square with a grip at its corner, which turns and stretches; without it the piece only moves. */
  seite?: number
  onEnde: (lage: Lage) => void
  onTipp: () => void
  children: ReactNode
}

/** A piece on the picture that follows the fingers. React hears of it when they let go. */
export function Beweglich({ name, lage, box, rand, ecke, fest, seite = 0, onEnde, onTipp, children }: Props) {
  const jetzt = useSharedValue(lage)
  const anfang = useSharedValue(lage)
  // What is drawn has this size already.
  const { groesse } = lage

  const beginnen = () => {
    'worklet'
    anfang.value = jetzt.value
  }
  // Two fingers stretch and turn at once: neither may move the start of the other.
  const streckenBeginnen = () => {
    'worklet'
    anfang.value = { ...anfang.value, groesse: jetzt.value.groesse }
  }
  const drehenBeginnen = () => {
    'worklet'
    anfang.value = { ...anfang.value, drehung: jetzt.value.drehung }
  }
  const ziehenBeginnen = () => {
    'worklet'
    anfang.value = { ...anfang.value, x: jetzt.value.x, y: jetzt.value.y }
  }
  const enden = () => {
    'worklet'
    scheduleOnRN(onEnde, jetzt.value)
  }

  const ziehen = usePanGesture({
    maxPointers: 1,
    minDistance: 3,
    onActivate: ziehenBeginnen,
    onUpdate: ({ translationX, translationY }) => {
      'worklet'
      jetzt.value = {
        ...jetzt.value,
        ...verschoben(anfang.value, translationX, translationY, box, rand),
      }
    },
    onDeactivate: enden,
  })
  const strecken = usePinchGesture({
    enabled: seite > 0,
    onActivate: streckenBeginnen,
    onUpdate: ({ scale }) => {
      'worklet'
      jetzt.value = { ...jetzt.value, groesse: klemmen(anfang.value.groesse * scale, 0.3, 4) }
    },
    onDeactivate: enden,
  })
  const drehen = useRotationGesture({
    enabled: seite > 0,
    onActivate: drehenBeginnen,
    onUpdate: ({ rotation }) => {
      'worklet'
      jetzt.value = {
        ...jetzt.value,
        drehung: gewendet(anfang.value.drehung + (rotation * 180) / Math.PI),
      }
    },
    onDeactivate: enden,
  })
  const tippen = useTapGesture({
    maxDistance: 3,
    onActivate: () => {
      'worklet'
      scheduleOnRN(onTipp)
    },
  })
  const gesten = useSimultaneousGestures(ziehen, strecken, drehen, tippen)

  const greifen = usePanGesture({
    minDistance: 0,
    onActivate: beginnen,
    onUpdate: ({ translationX, translationY }) => {
      'worklet'
      const { groesse: war, drehung } = anfang.value
      const weit = (Math.SQRT1_2 * seite * war) / groesse
      const winkel = ((drehung + 45) * Math.PI) / 180
      const von = [Math.cos(winkel) * weit, Math.sin(winkel) * weit] as const
      jetzt.value = amGriff(anfang.value, von, [von[0] + translationX, von[1] + translationY])
    },
    onDeactivate: enden,
  })

  const ort = useAnimatedStyle(() => ({
    transform: [{ translateX: fest ? 0 : jetzt.value.x * box.w }, { translateY: jetzt.value.y * box.h }],
  }))
  const gestalt = useAnimatedStyle(() => ({
    transform: [{ rotate: `${jetzt.value.drehung}deg` }, { scale: jetzt.value.groesse / groesse }],
  }))
  const griff = useAnimatedStyle(() => {
    const halb = (seite * jetzt.value.groesse) / groesse / 2
    return {
      transform: [{ rotate: `${jetzt.value.drehung}deg` }, { translateX: halb }, { translateY: halb }],
    }
  })

  const stueck = (
    <GestureDetector gesture={gesten}>
      <Animated.View role="button" aria-label={name} style={[seite ? stil.ganz : undefined, gestalt]}>
        {children}
      </Animated.View>
    </GestureDetector>
  )
  return (
    <Animated.View style={[stil.punkt, ort]}>
      {ecke ? <View style={[stil.ecke, ecke]}>{stueck}</View> : <View style={stil.mitte}>{stueck}</View>}
      {seite ? (
        <GestureDetector gesture={greifen}>
          <Animated.View
            role="slider"
            aria-label={t('sk.griff', 'Drehen und Grösse')}
            hitSlop={10}
            style={[stil.griff, griff, { backgroundColor: F.korall }]}
          >
            <Icon name="resize" size={14} color="#fff" />
          </Animated.View>
        </GestureDetector>
      ) : null}
    </Animated.View>
  )
}

const WEIT = 2000

const stil = StyleSheet.create({
  punkt: { position: 'absolute', left: 0, top: 0, width: 0, height: 0 },
  ecke: { position: 'absolute' },
  // Its content lies around the point, whatever its size.
  mitte: {
    position: 'absolute',
    left: -WEIT / 2,
    top: -WEIT / 2,
    width: WEIT,
    height: WEIT,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  ganz: { alignItems: 'center', justifyContent: 'center' },
  griff: {
    position: 'absolute',
    left: -13,
    top: -13,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: 13,
  },
})
