import type { Punkt } from '../../../src/map/typen'

/** Somebody who lets the others see where they are. Only the last place is known, and nowhere written down. */
export interface Standort {
  erlebnis: string
  wer: string
  /** Missing while their page is out of reach. */
  punkt?: Punkt
  um: number
}
