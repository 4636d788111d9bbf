import type { Themenantwort } from '../../src/rooms/typen'

/** A topic that a member has ticked. */
export interface Angekreuzt {
  seit: number
  /** The broad choice that has opened it; taken back, it closes the room again. */
  kachel?: string
  antworten?: Antworten
  /** The same, encrypted, where the topic is protected. */
  geheim?: string
}

export type Antworten = Record<string, Themenantwort>

/** What a member has chosen about their rooms. */
export interface Raumwahl {
  /** Everybody reads their leisure rooms among their interests. */
  interessen: boolean
  /** Stays on the radar whatever rooms they are in. */
  radar: boolean
  /** The questions that are no longer new to them, by room. */
  gesehen: Record<string, string[]>
  /** Wants to hear of new offers of partner businesses: what they have agreed to, and when. */
  angebote?: { version: string; seit: number }
  /** Rooms in which they don't want to see such offers, or to hear of what others plan nearby. */
  ohneAngebote: string[]
  ohneMeldung: string[]
  /** The broad choices, in the order in which they were made. */
  kacheln: string[]
  /** Has read the rules of the rooms that have some. */
  regeln?: boolean
  /** What they felt like last, and until when. */
  lust?: { art: string; bis: number }
}
