import type { Stil } from '../../../src/texts/kennungen/avatar'
import type { Zuege } from './zuege'

export interface Figur {
  stil: Stil
  zuege: Zuege
  /** What made it of the one before, as "frisur:kurz". */
  aenderung?: string
}

/** A member's figures for the map; the one that friends see is in `media.avatare`. */
export interface Figuren {
  /** When the member agreed that one is made of their photo; 0 without that. */
  einwilligung: number
  /** By the file with their picture. */
  alle: Record<string, Figur>
  /** The steps of the one at hand, the first one first. */
  verlauf: string[]
  vorschau?: string
  /** Taken over once and not on the map now, the latest first. */
  gespeichert: string[]
  /** How much has been made today. */
  gezaehlt: { n: number; bis: number }
}
