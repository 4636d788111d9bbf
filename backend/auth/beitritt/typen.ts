import type { Vollperson } from './vollesKonto'

/** A new account that waits until its address is proved. */
export interface OffenerBeitritt {
  adresse: string
  person: Vollperson
  nummer: string
  bis: number
}
