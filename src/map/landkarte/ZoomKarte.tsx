import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  GestureDetector,
  GestureHandlerRootView,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler'
import {
  cancelAnimation,
  useAnimatedReaction,
  useSharedValue,
  withDecay,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { aufKarte, aufPunkt, grenzen, type KartenAnsicht, ZOOM_MAX } from '../ansicht/ansicht'
import { anhalten, dehnen, type Kamera, mitte } from '../ansicht/kamera'
import { KACHEL } from '../ansicht/projektion'
import type { Punkt } from '../typen'
import { anfang, anfangName, NAH } from './anfang'
import { Kachelschicht } from './Kachelschicht'
import { Kartenrahmen } from './Kartenrahmen'
import { Nadelort } from './Nadelort'
import type { LandkarteProps } from './typen'

/** The tiles of the level before stay below until the new ones are there. */
const VORHER_MS = 1500
const ZOOM_MS = 200
const RUHE_MS = 140
/** A finger that leaves faster than this throws the map on, in pixels a second. */
const WURF = 150

/** The map made of pictures, for devices that can't draw its shapes. */
export function ZoomKarte(props: LandkarteProps) {
  const { hoehe, start, rand, nadeln, ich, oben, unten, onGeste, onAusschnitt, wolken = [], ziel } = props
  const [breite, setBreite] = useState(0)
  const [ansicht, setAnsicht] = useState<KartenAnsicht | null>(null)
  const [vorher, setVorher] = useState<KartenAnsicht | null>(null)
  const bewegt = useRef(false)
  const kamera = useSharedValue<Kamera>({ x: 0.5, y: 0.5, z: 0 })
  /** What moves by itself: a level, a throw, or the way from one camera to another. */
  const nachZ = useSharedValue(0)
  const wurfX = useSharedValue(0)
  const wurfY = useSharedValue(0)
  const um = useSharedValue({ x: 0, y: 0 })
  /** How far apart two fingers are; 0 while there are fewer. */
  const spanne = useSharedValue(0)

  function zeigen(neu: KartenAnsicht | null) {
    if (ansicht && neu && ansicht.z !== neu.z) setVorher(ansicht)
    setAnsicht(neu)
    if (!neu) return
    kamera.set(mitte(neu))
    onAusschnitt?.(grenzen(neu))
  }

  // Until the member moves the map, it follows what there is to see.
  const name = anfangName(start, breite, hoehe)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the name stands for all that it is made of.
  useEffect(() => {
    if (breite && !(bewegt.current && ansicht)) zeigen(anfang(start, breite, hoehe, rand))
  }, [name])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new target moves the map once.
  useEffect(() => {
    if (ziel) gehen(ziel, ziel.zoom)
  }, [ziel?.n])

  useEffect(() => {
    if (!vorher) return
    const weg = setTimeout(() => setVorher(null), VORHER_MS)
    return () => clearTimeout(weg)
  }, [vorher])

  function gehen(punkt: Punkt, zoom?: number) {
    if (!ansicht) return
    bewegt.current = true
    const z = zoom === undefined ? Math.max(ansicht.z, NAH) : Math.round(Math.min(zoom, ZOOM_MAX))
    zeigen(aufPunkt(punkt, z, breite, hoehe))
  }

  function ruhen() {
    bewegt.current = true
    if (ansicht) zeigen(anhalten(kamera.get(), breite, hoehe))
  }

  useAnimatedReaction(
    () => nachZ.get(),
    (z, war) => {
      if (war !== null && z !== war) kamera.set(dehnen(kamera.get(), z, um.get().x, um.get().y))
    },
  )
  useAnimatedReaction(
    () => ({ x: wurfX.get(), y: wurfY.get() }),
    (weg, war) => {
      if (war) kamera.set(geschoben(kamera.get(), weg.x - war.x, weg.y - war.y))
    },
  )

  /** To the level nearest to this one, about a point so far from the middle. */
  const dehnenBis = (z: number, x: number, y: number, duration: number) => {
    'worklet'
    um.set({ x, y })
    nachZ.set(kamera.get().z)
    nachZ.set(
      withTiming(z, { duration }, (fertig) => {
        'worklet'
        if (fertig) scheduleOnRN(ruhen)
      }),
    )
  }
  const aufStufe = () => {
    'worklet'
    const { z } = kamera.get()
    if (z === Math.round(z)) scheduleOnRN(ruhen)
    else dehnenBis(Math.round(z), 0, 0, RUHE_MS)
  }
  const halten = () => {
    'worklet'
    cancelAnimation(nachZ)
    cancelAnimation(wurfX)
    cancelAnimation(wurfY)
  }
  const anfassen = (an: boolean) => {
    if (an) bewegt.current = true
    onGeste?.(an)
  }

  const ziehen = usePanGesture({
    minDistance: 6,
    averageTouches: true,
    onBegin: halten,
    onActivate: () => {
      'worklet'
      scheduleOnRN(anfassen, true)
    },
    onUpdate: ({ changeX, changeY }) => {
      'worklet'
      kamera.set(geschoben(kamera.get(), changeX, changeY))
    },
    onDeactivate: ({ velocityX, velocityY }) => {
      'worklet'
      scheduleOnRN(anfassen, false)
      if (Math.hypot(velocityX, velocityY) <= WURF || kamera.get().z % 1) return aufStufe()
      wurfX.set(withDecay({ velocity: velocityX, deceleration: 0.994 }))
      wurfY.set(
        withDecay({ velocity: velocityY, deceleration: 0.994 }, (fertig) => {
          'worklet'
          if (fertig) scheduleOnRN(ruhen)
        }),
      )
    },
  })
  const strecken = usePinchGesture({
    onBegin: halten,
    onActivate: () => {
      'worklet'
      scheduleOnRN(anfassen, true)
    },
    // From the first touch on: the gesture itself counts only after a long way.
    onTouchesDown: ({ allTouches }) => {
      'worklet'
      spanne.set(abstand(allTouches))
    },
    onTouchesMove: ({ allTouches }) => {
      'worklet'
      const weit = abstand(allTouches)
      const [a, b] = allTouches
      if (a && b && spanne.get()) {
        const jetzt = kamera.get()
        const z = jetzt.z + Math.log2(weit / spanne.get())
        kamera.set(dehnen(jetzt, z, (a.x + b.x - breite) / 2, (a.y + b.y - hoehe) / 2))
      }
      spanne.set(weit)
    },
    onTouchesUp: () => {
      'worklet'
      spanne.set(0)
    },
    onDeactivate: () => {
      'worklet'
      scheduleOnRN(anfassen, false)
    },
    onFinalize: () => {
      'worklet'
      if (kamera.get().z % 1) aufStufe()
    },
  })
  const doppelt = useTapGesture({
    numberOfTaps: 2,
    maxDelay: 300,
    maxDistance: 6,
    onActivate: ({ x, y }) => {
      'worklet'
      scheduleOnRN(anfassen, true)
      scheduleOnRN(anfassen, false)
      dehnenBis(Math.round(kamera.get().z) + 1, x - breite / 2, y - hoehe / 2, ZOOM_MS)
    },
  })
  const gesten = useSimultaneousGestures(ziehen, strecken, doppelt)

  function zoomen(schritt: 1 | -1) {
    bewegt.current = true
    if (ansicht) dehnenBis(ansicht.z + schritt, 0, 0, ZOOM_MS)
  }

  const nah = (punkt: Punkt): boolean => {
    if (!ansicht) return false
    const { x, y } = aufKarte(ansicht, punkt)
    return x > -breite && x < 2 * breite && y > -hoehe && y < 2 * hoehe
  }

  return (
    <Kartenrahmen
      hoehe={hoehe}
      oben={oben}
      unten={unten}
      onBreite={setBreite}
      zoomen={zoomen}
      zuMir={ich && (() => gehen(ich))}
    >
      <GestureHandlerRootView style={StyleSheet.absoluteFill}>
        <GestureDetector gesture={gesten} touchAction="none">
          <View style={StyleSheet.absoluteFill}>
            {[vorher, ansicht].map(
              (eine, i) =>
                eine && (
                  <Kachelschicht
                    key={eine.z}
                    kamera={kamera}
                    ansicht={eine}
                    wolken={i ? wolken.filter(nah) : []}
                  />
                ),
            )}
            {ansicht &&
              nadeln
                .filter(nah)
                .map((nadel) => <Nadelort key={nadel.key} {...{ nadel, kamera, breite, hoehe }} />)}
          </View>
        </GestureDetector>
      </GestureHandlerRootView>
    </Kartenrahmen>
  )
}

function abstand([a, b]: readonly { x: number; y: number }[]): number {
  'worklet'
  return a && b ? Math.max(1, Math.hypot(a.x - b.x, a.y - b.y)) : 0
}

/** The map follows a finger: what it looks at goes the other way. */
function geschoben({ x, y, z }: Kamera, dx: number, dy: number): Kamera {
  'worklet'
  const welt = KACHEL * 2 ** z
  return { x: x - dx / welt, y: y - dy / welt, z }
}
