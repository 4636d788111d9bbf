import type { Punkt } from '../typen'
import { BREITENGRAD_MAX, weltPunkt, weltPx } from './projektion'

/** The lowest level that `ausschnitt` steps down to. */
const ZOOM_MIN = 5
/** The highest level that has tiles of its own. */
export const ZOOM_MAX = 15
/** The lowest level that members reach. */
export const ZOOM_KLEINST = 3

/** One place alone is shown with what lies around it. */
const ZOOM_PUNKT = 13

/** What a map shows. It is never changed, only followed by another. */
export interface KartenAnsicht {
  /** A whole level. */
  z: number
  /** World pixel of the top left corner; `ox` may lie beyond the world's edge, where it begins anew. */
  ox: number
  oy: number
  breite: number
  hoehe: number
}

/** What a map shows, in degrees; across the date line `w` is greater than `e`. */
export interface Grenzen {
  w: number
  s: number
  e: number
  n: number
  /** In levels of tiles of 256 pixels; a vector map has steps between them. */
  z: number
}

/** Where a place lies on the screen, from the view's top left corner. */
export function aufKarte({ z, ox, oy }: KartenAnsicht, { lat, lon }: Punkt): { x: number; y: number } {
  const { x, y } = weltPx(lat, lon, z)
  return { x: x - ox, y: y - oy }
}

/** The view with this place in its middle. */
export function aufPunkt({ lat, lon }: Punkt, z: number, breite: number, hoehe: number): KartenAnsicht {
  const { x, y } = weltPx(lat, lon, z)
  return { z, ox: x - breite / 2, oy: y - hoehe / 2, breite, hoehe }
}

/** The closest view that holds all these places with a margin; without any there is none. */
export function ausschnitt(
  punkte: readonly Punkt[],
  breite: number,
  hoehe: number,
  rand = 28,
): KartenAnsicht | null {
  const echte = punkte.filter(({ lat, lon }) => Number.isFinite(lat) && Number.isFinite(lon))
  if (!echte.length || breite <= 0 || hoehe <= 0) return null
  let z = echte.length === 1 ? ZOOM_PUNKT : ZOOM_MAX
  while (z > ZOOM_MIN) {
    const { links, rechts, oben, unten } = rahmen(echte, z)
    if (rechts - links <= breite - 2 * rand && unten - oben <= hoehe - 2 * rand) break
    z--
  }
  const { links, rechts, oben, unten } = rahmen(echte, z)
  return { z, ox: (links + rechts - breite) / 2, oy: (oben + unten - hoehe) / 2, breite, hoehe }
}

function rahmen(punkte: readonly Punkt[], z: number) {
  const px = punkte.map(({ lat, lon }) => weltPx(lat, lon, z))
  const xs = px.map(({ x }) => x)
  const ys = px.map(({ y }) => y)
  return { links: Math.min(...xs), rechts: Math.max(...xs), oben: Math.min(...ys), unten: Math.max(...ys) }
}

export function grenzen({ z, ox, oy, breite, hoehe }: KartenAnsicht): Grenzen {
  const sw = weltPunkt(ox, oy + hoehe, z)
  const no = weltPunkt(ox + breite, oy, z)
  const ganz = no.lon - sw.lon >= 360
  return {
    w: ganz ? -180 : laengengrad(sw.lon),
    s: Math.max(-BREITENGRAD_MAX, sw.lat),
    e: ganz ? 180 : laengengrad(no.lon),
    n: Math.min(BREITENGRAD_MAX, no.lat),
    z,
  }
}

/** Brought back into the world by whole turns. */
export const laengengrad = (lon: number): number =>
  Math.abs(lon) <= 180 ? lon : ((((lon + 180) % 360) + 360) % 360) - 180
