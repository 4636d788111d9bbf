/** One figure for each case; the first case is the empty one, against which the others are held. */
export interface Messung {
  was: string
  faelle: { fall: string; wert: number }[]
  ziel?: Ziel
}

/** What the last case is to stay under: a figure, or so many times that of another case. */
export interface Ziel {
  hoechstens: number
  mal?: string
}

/** Measures each case in turn, some rounds long, and keeps the middle of what came out. */
export async function messungen<F extends { fall: string }>(
  faelle: F[],
  messen: (fall: F) => Promise<Record<string, number>>,
  ziele: Record<string, Ziel> = {},
  runden = 3,
): Promise<Messung[]> {
  const alle: { fall: string; werte: Record<string, number> }[] = []
  for (let runde = 0; runde < runden; runde++) {
    for (const fall of faelle) alle.push({ fall: fall.fall, werte: await messen(fall) })
  }
  const mitte = (was: string, fall: string) => {
    const werte = alle.filter((eine) => eine.fall === fall).map(({ werte }) => werte[was] ?? 0)
    return werte.toSorted((a, b) => a - b)[runden >> 1] ?? 0
  }
  return Object.keys(alle[0]?.werte ?? {}).map((was) => ({
    was,
    faelle: faelle.map(({ fall }) => ({ fall, wert: mitte(was, fall) })),
    ziel: ziele[was],
  }))
}

/** The goal in words, and whether it is reached; empty where there is none. */
export function zielInWorten({ faelle, ziel }: Messung): string {
  if (!ziel) return ''
  const { hoechstens, mal } = ziel
  const mass = mal ? (faelle.find(({ fall }) => fall === mal)?.wert ?? 0) : 1
  const erreicht = (faelle.at(-1)?.wert ?? 0) <= hoechstens * mass
  return `  goal: at most ${hoechstens}${mal ? ` × that of ${mal}` : ''}, ${erreicht ? 'reached' : 'MISSED'}`
}
