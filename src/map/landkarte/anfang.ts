import { aufKarte, ausschnitt } from '../ansicht/ansicht'
import { mitte } from '../ansicht/kamera'
import { KACHEL, weltPunkt } from '../ansicht/projektion'
import type { Punkt } from '../typen'

const SCHWEIZ: readonly Punkt[] = [
  { lat: 47.81, lon: 5.96 },
  { lat: 45.82, lon: 10.49 },
]

/** A place that the map moves to is shown no farther away than this. */
export const NAH = 13

/** The map's buttons stand in a column of this width at its right. */
export const KNOPFSPALTE = 58
/** What else lies over its lower edge, such as the friends' names. */
const FUSS = 44

/** What is to be seen, and the room for it: nobody shall stand below a button. */
function zuerst(start: readonly Punkt[], breite: number, hoehe: number, rand: number) {
  const mehrere = start.length > 1
  const weg = { rechts: mehrere ? KNOPFSPALTE : 0, unten: mehrere ? FUSS : 0 }
  const zeigen = start.length ? start : SCHWEIZ
  const luft = start.length ? rand : 10
  return { zeigen, luft, weg, frei: ausschnitt(zeigen, breite - weg.rechts, hoehe - weg.unten, luft) }
}

/** What a map shows before anybody moves it. */
export function anfang(start: readonly Punkt[], breite: number, hoehe: number, rand = 50) {
  const { frei } = zuerst(start, breite, hoehe, rand)
  return frei && { ...frei, breite, hoehe }
}

/** The same for a map that has steps between two levels: as near as all of it still fits. */
export function anfangsblick(start: readonly Punkt[], breite: number, hoehe: number, rand = 50) {
  const { zeigen, luft, weg, frei } = zuerst(start, breite, hoehe, rand)
  if (!frei) return undefined
  const px = zeigen.map((punkt) => aufKarte(frei, punkt))
  const spanne = (werte: number[]) => Math.max(...werte) - Math.min(...werte)
  const mehr = Math.min(
    (frei.breite - 2 * luft) / spanne(px.map(({ x }) => x)),
    (frei.hoehe - 2 * luft) / spanne(px.map(({ y }) => y)),
  )
  const { x, y, z: stufe } = mitte(frei)
  // A single place spans nothing.
  const z = stufe + (mehr < 2 ? Math.max(0, Math.log2(mehr)) : 0)
  const halb = 2 ** (z + 1)
  return { ...weltPunkt(x * KACHEL + weg.rechts / halb, y * KACHEL + weg.unten / halb, 0), z }
}

/** Changes with what there is to show first; a few steps of a friend make no difference. */
export const anfangName = (start: readonly Punkt[], breite: number, hoehe: number): string =>
  [...start.flatMap(({ lat, lon }) => [lat, lon]).map((grad) => Math.round(grad * 1000)), breite, hoehe].join(
    ' ',
  )
