import { tagUm } from '../tage'

/** In full years, of a birth date such as "1996-04-12"; 0 while there is none. */
export function alterVon(geburtsdatum: string): number {
  if (!geburtsdatum) return 0
  const heute = tagUm()
  const jahre = Number(heute.slice(0, 4)) - Number(geburtsdatum.slice(0, 4))
  return jahre - Number(heute.slice(5) < geburtsdatum.slice(5))
}
