import type { Kanal } from '../../src/auth/typen'

export interface AuthZustand {
  /** By the hash of the sign-in token. */
  sitzungen: Record<string, Sitzung>
  /** Puzzles handed out and not used yet, each with its end. */
  aufgaben: Record<string, { bits: number; bis: number }>
  /** Codes on their way, by what they prove: a number or an address, and for what. */
  codes: Record<string, Code>
  /** Confirmed numbers whose sign-in goes on: by the hash of the token that proves them. */
  zwischen: Record<string, Zwischenschritt>
  /** What would leave by SMS, WhatsApp, e-mail or push, newest first. */
  ausgang: Sendung[]
}

export const neuesAuth = (): AuthZustand => ({
  sitzungen: {},
  aufgaben: {},
  codes: {},
  zwischen: {},
  ausgang: [],
})

export interface Sitzung {
  mitglied: string
  geraet: string
  seit: number
}

export interface Code {
  hash: string
  versuche: number
  bis: number
  /** When codes were asked for, to slow down who asks too often. */
  gesendet: number[]
}

export interface Zwischenschritt {
  art: 'zweit' | 'neu'
  nummer: string
  mitglied?: string
  bis: number
}

export interface Sendung {
  an: string
  kanal: Kanal | 'push'
  text: string
  code?: string
  wann: number
}

/** Joining by phone. */
export interface AnmeldungZustand {
  /** Who may make a new account. */
  fuer: 'alle' | 'eingeladene' | 'niemand'
  /** A WhatsApp message from the person's own phone may confirm the number. */
  whatsapp: boolean
  /** By the hash of the order's id. */
  auftraege: Record<string, Auftrag>
}

export const neueAnmeldung = (): AnmeldungZustand => ({ fuer: 'alle', whatsapp: false, auftraege: {} })

/** A number that is confirmed once `text` arrives from it by WhatsApp. */
export interface Auftrag {
  nummer: string
  text: string
  bis: number
  angekommen?: boolean
  /** The session that the last answer opened. */
  sitzung?: string
}
