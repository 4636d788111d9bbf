const UNRUHE_MS = 10_000

/** How soon to ask for news: at once while the two look for each other, less often once they have. */
export function abfrageMs(wie: { verbunden: boolean; klingelt: boolean; unruheMs: number }): number {
  if (wie.verbunden) return wie.unruheMs < UNRUHE_MS ? 300 : 1500
  return wie.klingelt ? 700 : 300
}
