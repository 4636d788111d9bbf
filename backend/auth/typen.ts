import type { Kanal } from '../../src/auth/typen'

export interface Sitzung {
  mitglied: string
  geraet: string
  seit: number
  /** When it was last used. */
  zuletzt: number
  /** A computer that a phone has let in. */
  verknuepft?: boolean
  /** It brought no code or password: a device has let it in, by that sign-in where it is known. */
  durch?: string
  /** The request to which the member has said yes, by all its ids: a no ends it again. */
  anfragen?: readonly string[]
  /** The device's own secret, as its hash. */
  kennung?: string
  /** It was seen in a browser, and there its member has opened their locked chats by a code. */
  browser?: boolean
  schlossAuf?: boolean
  /** The hash of the first token, where this one continues its sign-in. */
  anfang?: string
  /** The device whose one-time link has opened it on the website, by that sign-in: both end together. */
  aus?: string
  /** Another token has taken over: what is on its way with this one still arrives. */
  bis?: number
}

export interface Code {
  hash: string
  /** Where it went, and whose that was. */
  an: string
  mitglied?: string
  /** The addresses and numbers to which it was sent, when last, and until when it holds. */
  ging: string[]
  seit: number
  bis: number
}

export interface Zwischenschritt {
  art: 'zweit' | 'neu'
  nummer: string
  mitglied?: string
  /** The account with this number, long unused, that is not theirs as they say. */
  fremd?: string
  /** The second code, as its hash, where strangers have used up the tries of the first; and how many are left. */
  code?: string
  versuche?: number
  bis: number
}

export interface Sendung {
  an: string
  kanal: Kanal | 'push'
  text: string
  code?: string
  wann: number
}

export type Beitritt = 'alle' | 'eingeladene' | 'niemand'

/** A number that is confirmed once `text` arrives from it by WhatsApp. */
export interface Auftrag {
  nummer: string
  /** Whose it was when the order was placed. */
  mitglied?: string
  /** The signed-in member for whom it was placed. */
  wer?: string
  text: string
  bis: number
  angekommen?: boolean
  /** The session that the last answer opened. */
  sitzung?: string
}
