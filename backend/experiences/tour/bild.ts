import {
  aufKarte,
  aufPunkt,
  ausschnitt,
  type KartenAnsicht,
  ZOOM_MAX,
} from '../../../src/map/ansicht/ansicht'
import { kacheln } from '../../../src/map/ansicht/kacheln'
import { KACHEL, weltPunkt } from '../../../src/map/ansicht/projektion'
import type { Punkt } from '../../../src/map/typen'
import marke from '../../../src/shell/marke.json'

/** Lower there is nothing of a tour to be seen. */
const ZOOM_WEIT = 6

interface Blick extends Punkt {
  z: number
  /** So far the map has been drawn. */
  dx: number
  dy: number
}

interface Zeigen {
  orte: readonly (Punkt & { nr: number })[]
  leute: readonly (Punkt & { name: string; ich: boolean })[]
}

const maske = (text: string): string => text.replace(/[&<>"']/g, (zeichen) => `&#${zeichen.charCodeAt(0)};`)

/** The view that a reader has moved to, else the one that holds all of the tour. */
export function ansichtFuer(
  orte: readonly Punkt[],
  breite: number,
  hoehe: number,
  blick?: Blick,
): KartenAnsicht | null {
  if (!blick) return ausschnitt(orte, breite, hoehe, 40)
  const z = Math.min(ZOOM_MAX, Math.max(ZOOM_WEIT, Math.round(blick.z)))
  const { ox, oy, ...rest } = aufPunkt(blick, z, breite, hoehe)
  return { ...rest, ox: ox - blick.dx, oy: oy - blick.dy }
}

/** A tour on the map, with who is on the way. */
export function tourbild(ansicht: KartenAnsicht, { orte, leute }: Zeigen): string {
  const { z, ox, oy, breite, hoehe } = ansicht
  const mitte = weltPunkt(ox + breite / 2, oy + hoehe / 2, z)
  const stelle = (ort: Punkt) => {
    const { x, y } = aufKarte(ansicht, ort)
    return { x: Math.round(x), y: Math.round(y) }
  }
  const linie = orte.map(stelle).map(({ x, y }) => `${x},${y}`)
  return [
    `<svg viewBox="0 0 ${breite} ${hoehe}" role="img" data-z="${z}" data-lat="${mitte.lat}" data-lon="${mitte.lon}">`,
    ...kacheln(ansicht).map(
      ({ z, x, y, links, oben }) =>
        `<image href="/karte/kachel/${z}/${x}/${y}.png?fein=1&amp;dunkel=1" x="${links}" y="${oben}" width="${KACHEL}" height="${KACHEL}"/>`,
    ),
    `<polyline points="${linie.join(' ')}" fill="none" stroke="${marke.korall}" stroke-width="4" stroke-linejoin="round"/>`,
    ...orte.map(({ nr, ...ort }) => {
      const { x, y } = stelle(ort)
      return `<circle cx="${x}" cy="${y}" r="12" fill="${marke.korall}" stroke="#fff" stroke-width="2"/><text x="${x}" y="${y + 4}">${nr || 'S'}</text>`
    }),
    ...leute.map(({ name, ich, ...ort }) => {
      const { x, y } = stelle(ort)
      return `<circle cx="${x}" cy="${y}" r="9" fill="${ich ? '#3ddbb0' : '#8a5cff'}" stroke="#fff" stroke-width="3"/><text class="name" x="${x}" y="${y - 16}">${maske(name)}</text>`
    }),
    '</svg>',
  ].join('')
}
