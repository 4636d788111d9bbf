import { type KartenAnsicht, ZOOM_KLEINST, ZOOM_MAX } from './ansicht'
import { KACHEL } from './projektion'

/** What a map looks at while it moves: its middle, as a part of the world's width, and a level with all its steps. */
export interface Kamera {
  x: number
  y: number
  z: number
}

export function mitte({ z, ox, oy, breite, hoehe }: KartenAnsicht): Kamera {
  const welt = KACHEL * 2 ** z
  return { x: (ox + breite / 2) / welt, y: (oy + hoehe / 2) / welt, z }
}

/** To another level, about the point that lies so far from the middle. Fingers reach half a level beyond the last. */
export function dehnen({ x, y, z }: Kamera, aufZ: number, dx: number, dy: number): Kamera {
  'worklet'
  const neu = Math.max(ZOOM_KLEINST - 0.5, Math.min(ZOOM_MAX + 0.5, aufZ))
  const wandert = 1 / (KACHEL * 2 ** z) - 1 / (KACHEL * 2 ** neu)
  return { x: x + dx * wandert, y: y + dy * wandert, z: neu }
}

/** The view in which a moved map comes to rest: on the nearest level that has tiles, and within the world. */
export function anhalten({ x, y, z }: Kamera, breite: number, hoehe: number): KartenAnsicht {
  const ganz = Math.max(ZOOM_KLEINST, Math.min(ZOOM_MAX, Math.round(z)))
  const welt = KACHEL * 2 ** ganz
  return {
    z: ganz,
    ox: x * welt - breite / 2,
    oy: Math.max(0, Math.min(1, y)) * welt - hoehe / 2,
    breite,
    hoehe,
  }
}
