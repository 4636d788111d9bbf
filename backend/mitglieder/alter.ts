import { tagUm } from '../tage'

/** In full years, of a birth date such as "1996-04-12". */
export function alterVon(geburtsdatum: string): number {
  const [jahre, rest] = [tagUm(), geburtsdatum].map((tag) => [Number(tag.slice(0, 4)), tag.slice(5)] as const)
  if (!jahre || !rest) return 0
  return jahre[0] - rest[0] - Number(jahre[1] < rest[1])
}
