import type { Strichzug } from '../overlay/typen'

/** A stroke is kept in so many points. */
const PUNKTE_MAX = 400

/** The stroke with one more point. A long one becomes coarser, but never loses its end. */
export function mitPunkt(
  bisher: Strichzug['punkte'],
  punkt: Strichzug['punkte'][number],
): Strichzug['punkte'] {
  'worklet'
  const platz = bisher.length < PUNKTE_MAX ? bisher : bisher.filter((_, i) => i % 2 === 0)
  return [...platz, punkt]
}
