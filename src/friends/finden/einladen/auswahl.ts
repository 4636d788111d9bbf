import type { Handykontakt } from '../kontakteLesen'

/** By name or number, which may be written with gaps. */
export function gesuchte(leute: readonly Handykontakt[], suche: string): readonly Handykontakt[] {
  const worte = suche.trim().toLowerCase()
  // At home a number begins with a 0 that the international form lacks.
  const ziffern = worte.replace(/\s/g, '').replace(/^0(?=\d)/, '')
  if (!worte) return leute
  return leute.filter(({ name, nummer }) => name.toLowerCase().includes(worte) || nummer.includes(ziffern))
}

export const alleGewaehlt = (leute: readonly Handykontakt[], wahl: ReadonlySet<string>): boolean =>
  leute.length > 0 && leute.every(({ nummer }) => wahl.has(nummer))

/** Takes all that the search shows into the choice, or all of them out; the others stay as they are. */
export function alleUmschalten(leute: readonly Handykontakt[], wahl: ReadonlySet<string>): Set<string> {
  const neu = new Set(wahl)
  const weg = alleGewaehlt(leute, wahl)
  for (const { nummer } of leute) {
    if (weg) neu.delete(nummer)
    else neu.add(nummer)
  }
  return neu
}
