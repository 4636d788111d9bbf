import type { KartenAnsicht } from './ansicht'
import { KACHEL } from './projektion'

interface Kachel {
  z: number
  x: number
  y: number
  /** Where its corner lies, from the view's. */
  links: number
  oben: number
}

/** The tiles that cover a view. East and west of the world it repeats, above and below there is nothing. */
export function kacheln({ z, ox, oy, breite, hoehe }: KartenAnsicht): Kachel[] {
  const n = 2 ** z
  const alle: Kachel[] = []
  for (let spalte = Math.floor(ox / KACHEL); spalte <= Math.floor((ox + breite - 1) / KACHEL); spalte++) {
    const unten = Math.min(n - 1, Math.floor((oy + hoehe - 1) / KACHEL))
    for (let y = Math.max(0, Math.floor(oy / KACHEL)); y <= unten; y++) {
      const x = ((spalte % n) + n) % n
      alle.push({ z, x, y, links: spalte * KACHEL - ox, oben: y * KACHEL - oy })
    }
  }
  return alle
}

/** Also those around it, which a drag brings into sight. */
export function kachelnMitRand(ansicht: KartenAnsicht, ring = 1): Kachel[] {
  const d = ring * KACHEL
  const { ox, oy, breite, hoehe } = ansicht
  return kacheln({
    ...ansicht,
    ox: ox - d,
    oy: oy - d,
    breite: breite + 2 * d,
    hoehe: hoehe + 2 * d,
  }).map((kachel) => ({ ...kachel, links: kachel.links - d, oben: kachel.oben - d }))
}
