import type { Supporteintrag } from '../../../src/pimo/support/typen'
import type { Wink } from '../gefahr/wink'

/** What a member has asked about the service. */
export interface Support {
  eintraege: Supporteintrag[]
  /** Where the team has the last question that was handed over. */
  chat?: string
  wink?: Wink
}

/** An answer that didn't help. */
export interface Ungeholfen {
  von: string
  frage: string
  thema: string
  wann: number
}
