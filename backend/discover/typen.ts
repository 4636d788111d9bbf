import type { Antwortart } from '../../src/discover/typen'

/** What a member has answered to a person. */
export interface Antwort {
  art: Antwortart
  wann: number
  nachricht?: string
  grund?: string
  /** "foto:0", "prompt:1": what of the person's was liked. */
  bezug?: string
  /** The sentence that was liked, as it stood then. */
  satz?: string
  /** The person as they were at a no: a second look tells what is new. */
  damals?: Ansicht
}

export interface Ansicht {
  fotos: string[]
  interessen: string[]
  raeume: string[]
}

/** What a member has set for the deck, and what it holds today. */
export interface Deck {
  /** The picks of a day, the best first. */
  auswahl: { tag: string; leute: string[]; vorlaeufig?: boolean }
  /** What the member feels like, until midnight of that day. */
  heute: { tag: string; wahl: string[] }
  /** Somebody a friend has recommended lies on top. */
  oben: string[]
  ohneAngebote: boolean
  /** Businesses that shall not come again. */
  verborgen: string[]
  /** Private rooms that count among everybody too. */
  privat: string[]
}

/** A value of the protected area, encrypted. */
export interface Geschuetzt {
  inhalt: string
  visibility: 'none' | 'matching' | 'profile'
}
