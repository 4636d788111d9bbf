import type { Anrufsignal, Anrufstatus, GeplanterAnruf, Gruppensignal } from '../../src/calls/typen'

export interface Anruf {
  id: string
  von: string
  an: string
  video: boolean
  status: Anrufstatus | 'klingelt'
  /** When it began to ring, was accepted and ended, in milliseconds. */
  beginn: number
  angenommen?: number
  ende?: number
}

/** When each side last looked, and by which sign-in. */
export type Gefragt = Record<string, { wann: number; durch?: string }>

/** What the two sides of a running call have for each other. */
export interface Kasten {
  signale: (Anrufsignal & { von: string })[]
  /** The last signal's. */
  nummer: number
  gefragt: Gefragt
}

/** How good a call was, as one side's device has measured it. */
export interface Bericht {
  anruf: string
  von: string
  wann: number
  werte: Record<string, string | number | boolean>
}

/** A call of several. */
export interface Gruppenanruf {
  id: string
  von: string
  video: boolean
  beginn: number
  ende?: number
  /** The chat of the friends who are called, where it is their group's. */
  gruppe?: string
  /** The call of two that it was before. */
  aus?: string
  /** It has an address that lets contacts of whoever made it in, until then. */
  bis?: number
  /** When the last one left who came by the address: who was rung until then was rung for that talk. */
  leer?: number
  leute: Record<string, Beteiligter>
}

export interface Beteiligter {
  /** "stumm": out of reach for so long that the others count on them no more. Their device comes back by itself. */
  status: 'klingelt' | 'drin' | 'stumm' | 'weg' | 'abgelehnt'
  /** When it began to ring. Who came by themselves was never rung. */
  gerufen?: number
  /** Who has added them, where they don't belong to the group. */
  von?: string
  /** When they first came in and last left. */
  gekommen?: number
  gegangen?: number
  kennung?: string
}

/** What those in a call of several have for each other. */
export interface Gruppenkasten {
  signale: (Gruppensignal & { an: string; an_kennung: string })[]
  /** The last signal's. */
  nummer: number
  gefragt: Gefragt
}

export interface Plan extends Pick<GeplanterAnruf, 'art' | 'video' | 'notiz'> {
  von: string
  /** The friend, where it is for two. */
  mit?: string
  /** The group's chat. */
  gruppe?: string
  start: number
  /** All have been told that it is about to begin. */
  erinnert?: boolean
}
