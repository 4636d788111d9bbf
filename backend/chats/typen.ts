import type { ChatZeile, StickerBeilage } from '../../src/chats/typen'
import type { Sprache } from '../../src/texts/sprachen'

export interface Meldung {
  von: string
  ueber: string
  grund: string
  text: string
  wann: number
}

/** A chat between two members. */
export interface Chat {
  id: string
  leute: [string, string]
  art: 'match' | 'freund' | 'raum'
  /** The topic room where a chat of that kind began. */
  raum?: string
  seit: number
  /** In the order of their ids. */
  nachrichten: Gespeichert[]
  fixiert: number[]
  /** What each of the two has set for themselves. */
  je: Record<string, Eigenes>
}

export interface Eigenes {
  /** Until when the member wants no notifications. */
  stummBis?: number
  favorit?: boolean
  markiert?: boolean
}

/** A message as it is kept; all times are milliseconds. */
export interface Gespeichert {
  id: number
  von: string
  at: number
  text: string
  /** What its author's app named it. */
  versand?: string
  antwortAuf?: number
  beilage?: StickerBeilage
  zugestellt?: number
  gelesen?: number
  /** Both had read receipts on when it was read: its author may know. */
  lesenGezeigt?: boolean
  bearbeitet?: boolean
  /** Deleted for both. */
  geloescht?: boolean
  /** When which member deleted it for themselves. */
  entferntVon: Record<string, number>
  markiertVon: string[]
  /** The translations that a member has asked for, by language. */
  uebersetztFuer?: Record<string, Partial<Record<Sprache, string>>>
  reaktionen: Record<string, string>
  /** The last change that an open chat must hear of, ticks apart. */
  geaendert: number
}

/** A talk of several: of a room, a group or an experience. */
export interface Runde {
  leute: string[]
  /** What the inbox says of it besides its last word. */
  zeile: Pick<ChatZeile, 'art' | 'typ' | 'name'> & Partial<ChatZeile>
  seit: number
  letzte?: { von: string; at: number; text: string }
  je: Record<string, Eigenes>
}

/** One member would like to write to another. */
export interface Anfrage {
  id: string
  von: string
  an: string
  at: number
  /** The room where they saw each other; without one it comes from outside the contacts. */
  raum?: string
  text?: string
  versand?: string
  stand: 'offen' | 'angenommen' | 'abgelehnt'
  /** The chat it has become. */
  chat?: string
  gesehen?: boolean
}
