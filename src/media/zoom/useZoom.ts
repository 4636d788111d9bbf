import { useRef, useState } from 'react'
import { Animated, type GestureResponderEvent, type ViewInstance } from 'react-native'
import { NATIVER_TREIBER } from '@/platform/bewegung/nativerTreiber'
import {
  type Box,
  DOPPEL_MS,
  doppeltipp,
  istGezoomt,
  NULL_ZOOM,
  type Punkt,
  pinch,
  schieben,
  schliessen,
  TIPP_PX,
  type Zoom,
  zurMitte,
} from './zoom'

interface Optionen extends Box {
  /** A double tap zooms in. */
  doppel: boolean
  onZoom?: (gezoomt: boolean) => void
  /** A pull down closes; without it the picture stays where it is. */
  onZu?: () => void
}

/** How far a touch has gone since it began, and its speed in points a millisecond. */
interface Weg {
  dx: number
  dy: number
  vy?: number
}

type Beruehrung = Pick<GestureResponderEvent, 'nativeEvent'>

/** Zoom, pan, double tap and the pull that closes. The picture moves without being drawn anew. */
export function useZoom(optionen: Optionen) {
  const jetzt = useRef(optionen)
  jetzt.current = optionen
  const [zoom] = useState(() => neuerZoom(() => jetzt.current))
  return zoom
}

/** The same without React, for tests and for whoever drives it by touches of their own. */
export function neuerZoom(wie: () => Optionen) {
  const werte = { s: new Animated.Value(1), tx: new Animated.Value(0), ty: new Animated.Value(0) }
  const zu = new Animated.Value(0)
  let zoom = NULL_ZOOM
  let gemeldet = false
  let art: '' | 'pinch' | 'zug' = ''
  let start = { zoom, finger: { abstand: 1, mitte: { x: 0, y: 0 } }, weg: { dx: 0, dy: 0 } }
  let getippt = 0
  let ort: Punkt = { x: 0, y: 0 }

  function setzen(neu: Zoom, weich = false) {
    zoom = neu
    for (const name of ['s', 'tx', 'ty'] as const) {
      if (weich) federn(werte[name], neu[name])
      else werte[name].setValue(neu[name])
    }
    if (istGezoomt(neu) === gemeldet) return
    gemeldet = !gemeldet
    wie().onZoom?.(gemeldet)
  }

  const punkt = (pageX: number, pageY: number) => zurMitte(pageX - ort.x, pageY - ort.y, wie())

  function finger({ nativeEvent: { touches } }: Beruehrung) {
    const [a, b] = touches
    if (!a || !b) return undefined
    return {
      abstand: Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY),
      mitte: punkt((a.pageX + b.pageX) / 2, (a.pageY + b.pageY) / 2),
    }
  }

  const beginnen = (mit: Partial<typeof start> = {}) => {
    start = { zoom, finger: { abstand: 1, mitte: { x: 0, y: 0 } }, weg: { dx: 0, dy: 0 }, ...mit }
  }

  return {
    gezoomt: () => istGezoomt(zoom),
    /** For the content that moves. */
    transform: [{ translateY: zu }, { translateX: werte.tx }, { translateY: werte.ty }, { scale: werte.s }],
    /** Whether a touch is the zoom's rather than that of what lies around it. */
    will: (beruehrung: Beruehrung) => beruehrung.nativeEvent.touches.length > 1 || istGezoomt(zoom),

    griff(beruehrung: Beruehrung) {
      const zwei = finger(beruehrung)
      art = zwei ? 'pinch' : ''
      beginnen(zwei && { finger: zwei })
    },

    /** The rest answer whether the touch was of use here. */
    bewegen(beruehrung: Beruehrung, { dx, dy }: Weg): boolean {
      const zwei = finger(beruehrung)
      if (zwei) {
        if (art !== 'pinch') beginnen({ finger: zwei })
        art = 'pinch'
        setzen(pinch(start.zoom, start.finger, zwei, wie()))
        return true
      }
      if (art === 'pinch') {
        // The finger left goes on from here, without a jump.
        art = 'zug'
        beginnen({ weg: { dx, dy } })
      }
      if (!istGezoomt(zoom) && art !== 'zug') {
        if (wie().onZu) zu.setValue(Math.max(0, dy))
        return false
      }
      art = 'zug'
      setzen(schieben(start.zoom, dx - start.weg.dx, dy - start.weg.dy, wie()))
      return true
    },

    loslassen({ nativeEvent: { pageX, pageY } }: Beruehrung, { dx, dy, vy }: Weg): boolean {
      const war = art
      art = ''
      const { onZu, doppel } = wie()
      if (onZu && !war && schliessen(zoom, dx, dy, vy)) {
        onZu()
        return true
      }
      federn(zu, 0)
      if (war) return true
      const tipp = Math.abs(dx) < TIPP_PX && Math.abs(dy) < TIPP_PX
      if (!tipp) return istGezoomt(zoom)
      if (!istGezoomt(zoom) && !doppel) return false
      const zweiter = Date.now() - getippt < DOPPEL_MS
      getippt = zweiter ? 0 : Date.now()
      if (zweiter) setzen(doppeltipp(zoom, punkt(pageX, pageY), wie()), true)
      return true
    },

    abbrechen() {
      art = ''
      federn(zu, 0)
    },
    zurueck: () => setzen(NULL_ZOOM),
    vermessen: (box: ViewInstance | null) =>
      box?.measureInWindow((x: number, y: number) => {
        ort = { x, y }
      }),
  }
}

const federn = (wert: Animated.Value, toValue: number) =>
  Animated.spring(wert, { toValue, friction: 8, useNativeDriver: NATIVER_TREIBER }).start()
