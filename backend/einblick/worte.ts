import { jetzt } from '../uhr'

/** All that Lea has said and shown. */
export const leasDinge = new Set<string>()

/** Her words and the names of her files tell what they are, and whether something had happened by then. */
export function leas(was: string, mal: 1 | 2 = 1): string {
  leasDinge.add(was)
  return `leas_${was}_${mal}`
}

/** The same for places, by digits that stand in no other number. */
const ORTE = {
  direkt_ort: 47.3111,
  direkt_live: 47.3222,
  gruppe_ort: 47.3333,
  gruppe_live: 47.3444,
  karte: 46.1,
}
export const ort = (was: keyof typeof ORTE, mal: 1 | 2): number => Number(`${ORTE[was]}${mal}`)

/** Takes part everywhere under an alias. */
export const KIM = 'kims_id_1'
/** Reads along in a topic, and makes a pause. */
export const TOM = 'toms_id_1'

/** What of theirs stands in a text. */
export function gefundenIn(text: string): string[] {
  const worte = text.toLowerCase().match(/(leas|mias|kims|toms)_[a-z]+(_[a-z]+)?_[12]/g) ?? []
  const orte = Object.entries(ORTE).flatMap(([was, grad]) =>
    ([1, 2] as const).flatMap((mal) => (text.includes(`${grad}${mal}`) ? leas(was, mal) : [])),
  )
  return [...new Set([...worte, ...orte])]
}

export const bald = () => jetzt() + 3_600_000
export const vorhin = () => jetzt() - 60_000
