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

/** What came out for a case, once. */
export interface Lauf {
  fall: string
  werte: Record<string, number>
}

/** Each case in turn, some rounds long. What can be counted comes out the same each time: let the first alone do it. */
export async function reihum<F extends { fall: string }>(
  faelle: readonly F[],
  messen: (fall: F, erstes: boolean) => Promise<Record<string, number>>,
  runden = 1,
): Promise<Lauf[]> {
  const alle: Lauf[] = []
  for (let runde = 0; runde < runden; runde++) {
    for (const fall of faelle) alle.push({ fall: fall.fall, werte: await messen(fall, runde === 0) })
  }
  return alle
}

/** The middle of what came out for each of these cases. */
export function messungen(
  laeufe: readonly Lauf[],
  faelle: readonly string[],
  ziele: Record<string, Ziel> = {},
): Messung[] {
  const von = (fall = '') => laeufe.filter((lauf) => lauf.fall === fall).map(({ werte }) => werte)
  const mitte = (was: string, fall: string) => {
    const werte = von(fall).flatMap(({ [was]: wert }) => wert ?? [])
    return werte.toSorted((a, b) => a - b)[werte.length >> 1] ?? 0
  }
  return Object.keys(Object.assign({}, ...von(faelle.at(-1)))).map((was) => ({
    was,
    faelle: faelle.map((fall) => ({ fall, wert: mitte(was, fall) })),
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
