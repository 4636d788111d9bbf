import type { Nachfrage, Planergebnis } from '../../../src/pimo/planen/typen'
import type { Wink } from '../gefahr/wink'
import type { Artname } from './arten'

/** What a member has in mind: their words alone, from which all else follows. */
export interface Plan {
  id: string
  /** The sentence, and the answers to what was missing. */
  gesagt: { text: string; auf?: Nachfrage['was'] }[]
  /** When it was said, and by which clocks: "tomorrow" counts from there. */
  seit: number
  zone: string
  wink?: Wink
  /** What came of it, once confirmed. */
  ergebnis?: Planergebnis
}

export interface Vorhaben {
  art?: Artname
  titel?: string
  tag?: string
  /** Any day of that week will do. */
  woche?: true
  uhr?: string
  wo?: { lat: number; lon: number }
  /** For how many, with the member; friends who are named need not be counted. */
  personen?: number
  /** It takes no business: one runs and walks anywhere. */
  ohneBetrieb?: boolean
  /** For each name, the friends who bear it. */
  freunde: string[][]
  fremde: string[]
  /** How many come along whom nobody has named. */
  angehoerige: number
}
