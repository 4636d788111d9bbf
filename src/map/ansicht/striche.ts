import type { Punkt } from '../typen'
import { aufKarte, type KartenAnsicht } from './ansicht'

/** A piece of a way: a bar of this length around its middle, turned by `grad`. */
interface Strich {
  x: number
  y: number
  laenge: number
  grad: number
}

/** Shorter ones nobody sees. */
const KUERZEST = 0.5

/** A way in no more than `hoechstens` pieces, which keeps its first and its last point. */
export function striche(ansicht: KartenAnsicht, punkte: readonly Punkt[], hoechstens = 150): Strich[] {
  const schritt = Math.max(1, Math.ceil((punkte.length - 1) / hoechstens))
  const stellen = punkte
    .filter((_, i) => i % schritt === 0 || i === punkte.length - 1)
    .map((punkt) => aufKarte(ansicht, punkt))
  return stellen.slice(1).flatMap((b, i) => {
    const a = stellen[i] ?? b
    const laenge = Math.hypot(b.x - a.x, b.y - a.y)
    if (laenge < KUERZEST) return []
    const grad = (Math.atan2(b.y - a.y, b.x - a.x) * 180) / Math.PI
    return [{ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, laenge, grad }]
  })
}

/** How those of a room are on their way. */
export const modusFuerRaum = (raum?: string): 'strasse' | 'velo' | 'wandern' =>
  raum === 'velo' || raum === 'wandern' ? raum : 'strasse'
