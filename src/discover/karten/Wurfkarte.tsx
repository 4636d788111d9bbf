import { type ReactNode, type Ref, useImperativeHandle } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { unterSchicht } from '@/platform/bedienung'
import { spueren } from '@/platform/haptik'
import { useStill } from '@/shell/useStill'
import type { Antwortart } from '../typen'
import { FLUG, type Kartenart, WISCH_SCHWELLE, wurf } from './wurf'

/** What a button asks of the card on top. */
export interface Werfbar {
  werfen: (art: Antwortart) => void
  /** Catches the card on its way out; false when it lies at its place. */
  fangen: () => boolean
}

/** Where the card is on its way, and when it was last let go. */
interface Weg {
  x: SharedValue<number>
  y: SharedValue<number>
  losgelassen: SharedValue<number>
}

export const useWeg = (): Weg => ({
  x: useSharedValue(0),
  y: useSharedValue(0),
  losgelassen: useSharedValue(0),
})

interface Props {
  art: Kartenart
  weg: Weg
  obenauf: boolean
  /** It has only just come up: who swipes on still means the card before. */
  fest?: boolean
  /** Called when the card has left. */
  onWurf: (art: Antwortart) => void
  ref?: Ref<Werfbar>
  children: ReactNode
}

/** A card that follows the finger and flies off where it is thrown, beside the app's own thread. */
export function Wurfkarte({ art, weg: { x, y, losgelassen }, obenauf, fest, onWurf, ref, children }: Props) {
  const fenster = useWindowDimensions()
  const still = useStill()
  const { ms, neigung, spuerbar } = FLUG[art]
  const flug = { duration: still ? 0 : ms }
  /** Thrown once it is gone; on its way back to its place it can be thrown again. */
  const fliegt = useSharedValue(false)
  /** Whether the finger came down on a card that may go already. On another one its swipe is no tap either. */
  const gilt = useSharedValue(false)

  const ziehen = usePanGesture({
    enabled: obenauf,
    activeOffsetX: [-6, 6],
    // An event is only ever drawn upward.
    activeOffsetY: art === 'event' ? [-6, 10_000] : [-6, 6],
    onBegin: () => {
      'worklet'
      gilt.set(!fest)
    },
    onUpdate: ({ translationX, translationY }) => {
      'worklet'
      losgelassen.set(Date.now())
      if (fliegt.get() || !gilt.get()) return
      x.set(translationX)
      y.set(translationY)
    },
    onDeactivate: ({ translationX, translationY, canceled }) => {
      'worklet'
      if (fliegt.get() || !gilt.get()) return
      const ziel = canceled ? undefined : wurf(art, translationX, translationY, fenster)
      if (!ziel) {
        x.set(withSpring(0))
        y.set(withSpring(0))
        return
      }
      fliegt.set(true)
      if (spuerbar) scheduleOnRN(spueren, 'wurf')
      const fertig = ziel.art
      y.set(withTiming(ziel.y, flug))
      x.set(
        withTiming(ziel.x, flug, (angekommen) => {
          'worklet'
          if (angekommen) scheduleOnRN(onWurf, fertig)
        }),
      )
    },
  })

  useImperativeHandle(ref, () => ({
    werfen(womit) {
      if (fliegt.get()) return
      fliegt.set(true)
      if (spuerbar) spueren('wurf')
      const seite = { ja: 1.4, nein: -1.4, sehr: 0 }[womit] * fenster.width
      y.set(withTiming(womit === 'sehr' ? -fenster.height : 0, flug))
      x.set(
        withTiming(seite, flug, (angekommen) => {
          'worklet'
          if (angekommen) scheduleOnRN(onWurf, womit)
        }),
      )
    },
    fangen() {
      if (!fliegt.get()) return false
      fliegt.set(false)
      x.set(withSpring(0))
      y.set(withSpring(0))
      return true
    },
  }))

  const lage = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() },
      { translateY: y.get() },
      { rotate: `${(neigung * x.get()) / fenster.width}deg` },
    ],
  }))

  return (
    <GestureDetector gesture={ziehen} touchAction="none">
      <Animated.View
        {...unterSchicht(!obenauf)}
        style={[stil.karte, obenauf ? lage : stil.darunter, { pointerEvents: obenauf ? 'auto' : 'none' }]}
      >
        {children}
      </Animated.View>
    </GestureDetector>
  )
}

interface StempelProps {
  text: string
  farbe: string
  weg: Weg
  /** Which way it grows visible; a business has one for both sides. */
  bei: Antwortart | 'seitlich'
  hoch: number
}

/** A word that comes up on the card while it is drawn to a side. */
export function Stempel({ text, farbe, weg: { x, y }, bei, hoch }: StempelProps) {
  const deckung = useAnimatedStyle(() => {
    const anteil = {
      ja: x.get() / WISCH_SCHWELLE,
      nein: -x.get() / WISCH_SCHWELLE,
      sehr: -y.get() / hoch,
      seitlich: Math.abs(x.get()) / WISCH_SCHWELLE,
    }[bei]
    return { opacity: Math.min(1, Math.max(0, anteil)) }
  })
  return (
    <Animated.View aria-hidden style={[stil.stempel, ORT[bei], { borderColor: farbe }, deckung]}>
      <Animated.Text style={[stil.wort, { color: farbe }]}>{text}</Animated.Text>
    </Animated.View>
  )
}

const stil = StyleSheet.create({
  karte: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, borderRadius: 24, overflow: 'hidden' },
  darunter: { transform: [{ translateY: 10 }, { scale: 0.96 }] },
  stempel: {
    position: 'absolute',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderWidth: 4,
    borderRadius: 12,
    backgroundColor: 'rgba(22,10,28,.35)',
    pointerEvents: 'none',
  },
  wort: { fontSize: 24, fontWeight: '800' },
})

const ORT = StyleSheet.create({
  ja: { top: 64, left: 20, transform: [{ rotate: '12deg' }] },
  nein: { top: 64, right: 20, transform: [{ rotate: '-12deg' }] },
  sehr: { top: '40%', alignSelf: 'center' },
  seitlich: { top: '40%', alignSelf: 'center' },
})
