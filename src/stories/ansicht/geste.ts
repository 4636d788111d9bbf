/** What a touch on a story has been, from its first finger to its last. */
interface Beruehrung {
  /** How far it has gone. */
  dx: number
  dy: number
  /** Two fingers took part, or the picture is enlarged. */
  zoom: boolean
  /** It rested long enough to stop the story. */
  gehalten: boolean
  /** The member was writing as it began. */
  schrieb: boolean
  /** Where it ended, as a fraction of the picture's width. */
  x: number
}

export type Geste = 'zoom' | 'naechste' | 'vorige' | 'zu' | 'losgelassen' | 'genug' | 'zurueck' | 'weiter'

export const HALTEN_MS = 220
const SEITLICH = 60
const ABWAERTS = 90
const ZURUECK_BIS = 0.3

/** Tells touches apart; the first that fits counts. */
export function gesteVon({ dx, dy, zoom, gehalten, schrieb, x }: Beruehrung): Geste {
  if (zoom) return 'zoom'
  if (Math.abs(dx) > SEITLICH && Math.abs(dx) > Math.abs(dy)) return dx < 0 ? 'naechste' : 'vorige'
  if (dy > ABWAERTS && dy > Math.abs(dx)) return 'zu'
  if (gehalten) return 'losgelassen'
  // It puts the keyboard away, as everywhere.
  if (schrieb) return 'genug'
  return x < ZURUECK_BIS ? 'zurueck' : 'weiter'
}
