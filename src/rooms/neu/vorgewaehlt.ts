import type { Raumthema } from '../typen'

/** What the way here has chosen, or the only topic that there is; until the member chooses another. */
export function vorgewaehlt(
  themen: readonly Raumthema[],
  { thema = '', unterthema = '' }: { thema?: string; unterthema?: string },
): { thema: string; unterthema: string } {
  const dieses = themen.find(({ id }) => id === thema) ?? (themen.length === 1 ? themen[0] : undefined)
  const darin = dieses?.unterthemen?.some(({ id }) => id === unterthema)
  return { thema: dieses?.id ?? '', unterthema: darin ? unterthema : '' }
}
