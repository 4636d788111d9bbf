const RUNDEN = 3

/** One figure for each case; the first case is the empty one, against which the others are held. */
export interface Messung {
  was: string
  faelle: { fall: string; wert: number }[]
}

/** Measures each case in turn, some rounds long, and keeps the middle of what came out. */
export async function messungen<F extends { fall: string }>(
  faelle: F[],
  messen: (fall: F) => Promise<Record<string, number>>,
): Promise<Messung[]> {
  const alle: { fall: string; werte: Record<string, number> }[] = []
  for (let runde = 0; runde < RUNDEN; runde++) {
    for (const fall of faelle) alle.push({ fall: fall.fall, werte: await messen(fall) })
  }
  const mitte = (was: string, fall: string) => {
    const werte = alle.filter((eine) => eine.fall === fall).map(({ werte }) => werte[was] ?? 0)
    return werte.toSorted((a, b) => a - b)[RUNDEN >> 1] ?? 0
  }
  return Object.keys(alle[0]?.werte ?? {}).map((was) => ({
    was,
    faelle: faelle.map(({ fall }) => ({ fall, wert: mitte(was, fall) })),
  }))
}
