/** Rows of a list that come and go together. */
export interface Block<T> {
  schluessel: string
  zeilen: readonly T[]
}

/** So few that one more is no work for a slow phone; but each that comes has the page laid out and painted anew. */
const GROESSE = 6

/**
 * Cuts a list into blocks. A row stays in the block that it was in before, however many come at either end, and a
 * block in which nothing has changed stays the same object.
 */
export function bloecke<T>(
  alle: readonly T[],
  schluessel: (zeile: T) => string,
  bisher: readonly Block<T>[],
): Block<T>[] {
  const vorher = new Map(bisher.flatMap((block) => block.zeilen.map((zeile) => [schluessel(zeile), block])))
  const neue: { schluessel: string; aus?: Block<T>; zeilen: T[] }[] = []
  const vergeben = new Set<string>()
  for (const zeile of alle) {
    const aus = vorher.get(schluessel(zeile))
    const letzter = neue.at(-1)
    const dazu = aus ? letzter?.aus === aus : (letzter?.zeilen.length ?? GROESSE) < GROESSE
    if (letzter && dazu) {
      letzter.zeilen.push(zeile)
      continue
    }
    const name = aus && !vergeben.has(aus.schluessel) ? aus.schluessel : schluessel(zeile)
    vergeben.add(name)
    neue.push({ schluessel: name, aus, zeilen: [zeile] })
  }
  return neue.map(({ aus, ...block }) => (aus && gleich(aus, block) ? aus : block))
}

const gleich = <T>(a: Block<T>, b: Block<T>): boolean =>
  a.schluessel === b.schluessel &&
  a.zeilen.length === b.zeilen.length &&
  a.zeilen.every((zeile, i) => zeile === b.zeilen[i])
