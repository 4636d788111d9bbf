import type { Medium, Mediumsatz, Reaktion } from '@/media/typen'
import type { Beilage, Beilagensatz } from './beilage/typen'

/**
 * A message's id; "anf_…" marks the one that travels with a request still open, "anruf_…" a call, "neu_…" one that
 * the back end does not have yet.
 */
export type NachrichtId = number | `anf_${string}` | `anruf_${string}` | `neu_${string}`

export type Zustellung = 'gesendet' | 'zugestellt' | 'gelesen'

/** The message that another one answers. */
export interface Zitiert {
  /** Given where a tap on the quote leads to its message. */
  id?: NachrichtId
  von_mir: boolean
  /** Who wrote it, unless the member did. */
  name?: string
  text: string
  medium?: boolean
  beilage?: Beilage | null
  empfehlung?: boolean
  weg?: boolean
}

export interface Nachricht {
  id: NachrichtId
  /** When it was sent: "YYYY-MM-DD HH:MM:SS" in UTC. */
  at: string
  von_mir: boolean
  /** Who wrote it, unless the member did. */
  name?: string
  /** They go by that name in this chat alone. */
  anonym?: boolean
  /** Their id, unless they are anonymous. */
  wer?: string
  text: string
  /** The names that it mentions, and whether the member's is among them. */
  erwaehnt?: string[]
  erwaehnt_mich?: boolean
  /** Of one's own, where the chat tells. */
  status?: Zustellung
  gelesen?: boolean
  medium?: Medium | null
  antwort?: Zitiert | null
  geloescht?: boolean
  /** The album in which the deleted picture was. */
  aus_album?: string
  bearbeitet?: boolean
  /** By language code. */
  uebersetzungen?: Record<string, string>
  markiert?: boolean
  weitergeleitet?: boolean
  reaktionen_n?: Reaktion[]
  beilage?: Beilage | null
  /** Somebody whom the author would like the other to meet. */
  empfehlung?: Empfehlung
  /** It is no message but a call that stands among them. */
  anruf?: ChatAnruf
  /** A warning of the back end, shown with the text. */
  hinweis?: string
  /** What its author's app named it as it was sent: a second try after a lost reply is no second message. */
  versand?: string
  /** It stands for these too, which were sent together with it. */
  album?: readonly Nachricht[]
  /** The message, or its new words, are still on their way. */
  unterwegs?: Unterwegs
}

/** The same as the back end sends it: what is empty may be missing. */
export interface Nachrichtsatz extends Omit<Nachricht, 'text' | 'beilage' | 'medium' | 'antwort'> {
  text?: string
  beilage?: Beilagensatz | null
  medium?: Mediumsatz | null
  antwort?: Zitatsatz | null
}

interface Zitatsatz extends Omit<Zitiert, 'text'> {
  text?: string
}

export interface Empfehlung {
  name: string
  alter?: number
  /** They can't be met any more. */
  weg?: boolean
}

/** The reply to POST "/me/empfehlungen/{nachricht}/oeffnen". */
export interface GeoeffneteEmpfehlung {
  user_id: string
  /** The reader has got to know them since. */
  bekannt?: boolean
}

export interface Unterwegs {
  /** What the outbox calls it, and what belongs to it. */
  auftraege: string[]
  /** Why the back end has refused it. */
  fehler?: string
  /** It did not get through yet, and is tried again by itself. */
  stockt: boolean
  /** Why, where the back end has told. */
  grund?: string
}

export interface ChatAnruf {
  id: string
  at: string
  richtung: 'raus' | 'rein'
  status: string
  dauer_s: number
  video: boolean
  verpasst: boolean
}

export interface Fixiert {
  id: NachrichtId
  text: string
  medium?: Medium['art'] | ''
  beilage?: Beilage | null
  empfehlung?: boolean
}

export interface Anwesenheit {
  online: boolean
  zuletzt: string | null
}

/** A run of days on which two people sent each other snaps. */
export interface Serie {
  /** Days it has lasted. */
  n: number
  sanduhr?: boolean
  rettbar?: boolean
  rettbar_n?: number
}

/** GET "/me/nachrichten/{id}/info": how far the member's own message came, and when. */
export interface NachrichtInfo {
  gesendet: string
  /** None until then. */
  zugestellt?: string
  gelesen?: string
  /** Both have read receipts on. */
  lesebestaetigung?: boolean
}

/** GET "/me/link-vorschau?url=": what a link in a message leads to. */
export interface Linkvorschau {
  /** The member has switched previews off. */
  aus?: boolean
  /** There is nothing to show of it. */
  leer?: boolean
  titel?: string
  /** The site's host, as it is shown. */
  domain?: string
  /** A picture as a data address. */
  bild?: string
}

/** GET a chat's path + "/erwaehnbar": whom a message may mention. */
export interface Erwaehnbare {
  leute?: {
    name: string
    /** The person's number in this chat. */
    nr: number
  }[]
}
