import type { Notiz, Stimme, Verstanden } from '../../src/pimo/typen'
import type { Link } from '../../src/shell/wege/zielInApp'
import type { Wink } from './gefahr/wink'

/** A talk as it is kept: Pimo's lines by name, so that they speak the member's language of the moment. */
export interface Gespraech {
  zeilen: ({ satz: string; wink?: boolean } | { text: string })[]
  wink?: Wink
  /** The question that waits for an answer; empty at the end. */
  frage: string
  /** Of the questions asked, how often each was put. */
  gestellt: Record<string, number>
  verstanden: Verstanden[]
  /** Ended by the member, to be gone on with. */
  pause: boolean
  /** A talk was led to its end before, even if another has begun. */
  schon_fertig: boolean
}

export interface Stimmwahl {
  stimme: Stimme
  spricht: boolean
}

/** What Pimo has written to a member, and the member to Pimo. */
export interface Faden {
  nachrichten: Fadeneintrag[]
  /** When Pimo asks after a set-up that has come to a halt. */
  erinnern?: number
  erinnert: number
  wink?: Wink
}

export interface Fadeneintrag {
  id: string
  wann: number
  /** One of Pimo's messages by its name; alone it speaks the reader's language. */
  satz?: string
  /** The member's own words, or what Pimo had to say about their account at that time. */
  text?: string
  /** Where it leads, when that depends on the member. */
  ziel?: Link
  /** Help is named below it. */
  wink?: boolean
  gelesen: boolean
  /** Which of its actions are done. */
  getan: string[]
}

/** The days in a row, up to the last one with a visit, and the rewards they brought. */
export interface Serie {
  tage: number
  tag: string
  geschenke: { tag: string; menge: number }[]
  /** A reward the member hasn't seen yet. */
  neu: number
}

/** What Pimo has learned of a member, who has allowed it. */
export interface Gelerntes {
  darf: boolean
  /** By what the member likes: how much. */
  gewichte: Record<string, number>
  signale: number
  notizen: Notiz[]
}

/** What the member has answered to Pimo's cards. */
export interface Karten {
  /** Until the end of this day none is shown. */
  weg: string
  /** Experiences, and visits of businesses, that the member has spoken of. */
  nachher: Record<string, boolean>
  /** Rooms that the bio card leaves out, and the day until whose end it rests. */
  nie: string[]
  spaeter: string
}
