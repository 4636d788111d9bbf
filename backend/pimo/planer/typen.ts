import type { Nachfrage, Planergebnis } from '../../../src/pimo/planen/typen'
import type { Wink } from '../gefahr/wink'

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
