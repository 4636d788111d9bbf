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

export interface Stand {
  alle: Liste
  /** The place of the video that the member looks at. */
  stelle: number
}

/** Without these; the one that the member looks at stays, or gives way to the next. */
export function ohne({ alle, stelle }: Stand, weg: (video: Kurzvideo) => boolean): Stand {
  const rest = alle.filter((video) => !weg(video))
  const davor = alle.slice(0, stelle).filter((video) => !weg(video)).length
  return { alle: rest, stelle: Math.max(0, Math.min(davor, rest.length - 1)) }
}

/** The end is near: time for the next page. */
export const gehtZuEnde = (anzahl: number, stelle: number): boolean => anzahl - stelle <= 3

/** The page that fills at least 60 % of the window; between two of them it stays the one that it was. */
export function seiteBei(y: number, hoehe: number, bisher: number): number {
  const weit = y / hoehe
  const oben = Math.floor(weit)
  if (weit - oben <= 0.4) return Math.max(0, oben)
  return weit - oben >= 0.6 ? oben + 1 : bisher
}
