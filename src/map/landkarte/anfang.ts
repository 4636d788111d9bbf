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

const punkte = (start: readonly Punkt[], rand: number) =>
  start.length ? { zeigen: start, luft: rand } : { zeigen: SCHWEIZ, luft: 10 }

/** What a map shows before anybody moves it. */
export function anfang(start: readonly Punkt[], breite: number, hoehe: number, rand = 50) {
  const { zeigen, luft } = punkte(start, rand)
  return ausschnitt(zeigen, breite, hoehe, luft)
}

/** The same for a map that has steps between two levels: as near as all of it still fits. */
export function anfangsblick(start: readonly Punkt[], breite: number, hoehe: number, rand = 50) {
  const ansicht = anfang(start, breite, hoehe, rand)
  if (!ansicht) return undefined
  const { zeigen, luft } = punkte(start, rand)
  const px = zeigen.map((punkt) => aufKarte(ansicht, punkt))
  const spanne = (werte: number[]) => Math.max(...werte) - Math.min(...werte)
  const mehr = Math.min(
    (breite - 2 * luft) / spanne(px.map(({ x }) => x)),
    (hoehe - 2 * luft) / spanne(px.map(({ y }) => y)),
  )
  const { x, y, z } = mitte(ansicht)
  // A single place spans nothing.
  const naeher = mehr < 2 ? Math.max(0, Math.log2(mehr)) : 0
  return { ...weltPunkt(x * KACHEL, y * KACHEL, 0), z: z + naeher }
}

/** Changes with what there is to show first; a few steps of a friend make no difference. */
export const anfangName = (start: readonly Punkt[], breite: number, hoehe: number): string =>
  [...start.flatMap(({ lat, lon }) => [lat, lon]).map((grad) => Math.round(grad * 1000)), breite, hoehe].join(
    ' ',
  )
