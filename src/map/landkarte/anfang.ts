import { ausschnitt, type KartenAnsicht } from '../ansicht/ansicht'
import type { Punkt } from '../typen'

const SCHWEIZ: readonly Punkt[] = [
  { lat: 47.81, lon: 5.96 },
  { lat: 45.82, lon: 10.49 },
]

/** A place that the map moves to is shown no farther away than this. */
export const NAH = 13

/** What a map shows before anybody moves it. */
export const anfang = (
  start: readonly Punkt[],
  breite: number,
  hoehe: number,
  rand = 50,
): KartenAnsicht | null =>
  start.length ? ausschnitt(start, breite, hoehe, rand) : ausschnitt(SCHWEIZ, breite, hoehe, 10)

/** Changes with what there is to show first; a few steps of a friend make no difference. */
export const anfangName = (start: readonly Punkt[], breite: number, hoehe: number): string =>
  [...start.flatMap(({ lat, lon }) => [lat, lon]).map((grad) => Math.round(grad * 1000)), breite, hoehe].join(
    ' ',
  )
