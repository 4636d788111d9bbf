import type { Handykontakt } from '../kontakteLesen'

/** By name or number, which may be written with gaps. */
export function gesuchte(leute: readonly Handykontakt[], suche: string): readonly Handykontakt[] {
  const worte = suche.trim().toLowerCase()
  const ziffern = worte.replace(/\s/g, '')
  if (!worte) return leute
  return leute.filter(({ name, nummer }) => name.toLowerCase().includes(worte) || nummer.includes(ziffern))
}

const nummern = (leute: readonly Handykontakt[]) => leute.map(({ nummer }) => nummer)

export const alleGewaehlt = (leute: readonly Handykontakt[], wahl: ReadonlySet<string>): boolean =>
  leute.length > 0 && leute.every(({ nummer }) => wahl.has(nummer))

/** Takes all that the search shows into the choice, or all of them out; the others stay as they are. */
export const alleUmschalten = (leute: readonly Handykontakt[], wahl: ReadonlySet<string>): Set<string> =>
  alleGewaehlt(leute, wahl)
    ? new Set([...wahl].filter((eine) => !nummern(leute).includes(eine)))
    : new Set([...wahl, ...nummern(leute)])

export const umschalten = (nummer: string, wahl: ReadonlySet<string>): Set<string> => {
  const neu = new Set(wahl)
  if (!neu.delete(nummer)) neu.add(nummer)
  return neu
}
