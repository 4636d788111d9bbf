import type { Erlebnis } from '../../src/experiences/typen'

type Stelle = readonly [lat: number, lon: number]

export type Reichweite =
  { art: 'umkreis'; km: number } | { art: 'laender'; laender: string[] } | { art: 'international' }

/** An event or a tour as it is kept; all times are milliseconds. */
export interface Ereignis
  extends Pick<Erlebnis, 'titel' | 'text' | 'raum' | 'art' | 'status' | 'teilnahme' | 'plaetze' | 'kosten'> {
  start: number
  ende: number
  /** The member who invites; without one a partner business does. */
  gastgeber?: string
  betrieb?: string
  treffpunkt: string
  punkt: Stelle
  kindertauglich?: boolean
  /** Who may come upon it; without one everybody in the topic. */
  reichweite?: Reichweite
  /** Also everybody of the host's region. */
  unterraum?: boolean
  /** Since when it can be found. */
  seit: number
  /** Who takes part, or has asked to. */
  leute: Record<string, { stand: 'dabei' | 'angefragt' | 'abgelehnt'; zeigen: boolean }>
  /** Who has bookmarked it, and who does not want to see it again. */
  gemerkt: Record<string, 'gemerkt' | 'weg'>
}
