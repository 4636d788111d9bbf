import type { Kurzvideo } from './typen'

type Liste = readonly Kurzvideo[]

/** With this page at the end; what stands in the list already keeps its place. */
export function angehaengt(alle: Liste, neue: Liste): Liste {
  const schon = new Set(alle.map(({ id }) => id))
  return [...alle, ...neue.filter(({ id }) => !schon.has(id))]
}

export const nachVorn = (alle: Liste, eines: Kurzvideo): Liste => [
  eines,
  ...alle.filter(({ id }) => id !== eines.id),
]

export const geaendert = (alle: Liste, id: string, neu: Partial<Kurzvideo>): Liste =>
  alle.map((eines) => (eines.id === id ? { ...eines, ...neu } : eines))

/** The end is near: time for the next page. */
export const gehtZuEnde = (anzahl: number, stelle: number): boolean => anzahl - stelle <= 3

/** The page that fills at least 60 % of the window; between two of them it stays the one that it was. */
export function seiteBei(y: number, hoehe: number, bisher: number): number {
  const weit = y / hoehe
  const oben = Math.floor(weit)
  if (weit - oben <= 0.4) return Math.max(0, oben)
  return weit - oben >= 0.6 ? oben + 1 : bisher
}
