import type { Beilage } from '../../src/chats/beilage/typen'
import type { ChatListe } from '../../src/chats/zeile/typen'
import type { Medium } from '../../src/media/typen'
import type { Tarnname } from '../../src/texts/kennungen/tarnnamen'
import type { Sprache } from '../../src/texts/sprachen'

export interface Meldung {
  von: string
  ueber: string
  grund: string
  text: string
  wann: number
  /** Where it happened, in a chat of several. */
  chat?: string
  belege: Beleg[]
}

/** What a report is about, as it was when it was reported. */
export interface Beleg {
  at: number
  worte: string
  /** Its stored file, and what is in it. */
  datei?: string
  typ?: string
  /** What it is a copy of, to take that down, with all that was made of the same file. */
  was?: { art: 'kurzvideo' | 'story' | 'albumfoto' | 'medium'; id: string; quelle?: string }
}

export type Zweierart = 'match' | 'freund' | 'raum'

/** A chat of two members or more. */
export interface Chat {
  /** Among several it is the room's, and "e_" with the experience's. */
  id: string
  leute: string[]
  /** Between two, how they met; among several, what brings them together. */
  art: Zweierart | 'thema' | 'gruppe' | 'event'
  /** The topic, also that of a room which a member has opened; between two, the room where they met. */
  raum?: string
  region?: string
  /** What a group or an experience is called. */
  name?: string
  /** When the experience begins. */
  start?: string
  seit: number
  /** In the order of their ids. */
  nachrichten: Gespeichert[]
  fixiert: number[]
  /** After so many seconds new messages vanish, and when the first of them does. */
  timer?: number
  verschwindet?: number
  /** The ids of messages that have vanished, and when: open chats take them away too. */
  verschwunden?: Record<string, number>
  /** Nobody writes here until the two are friends again. */
  ruht?: boolean
  /** How each appeared when it came to rest. */
  damals?: Record<string, { name: string; foto: string | null }>
  /** What each has set for themselves. */
  je: Record<string, Eigenes>
  /** By which a message mentions them, once anybody could. */
  nummern?: Record<string, number>
  /** In a topic's chat: no two share one, and whoever has left keeps theirs. */
  decknamen?: Record<string, Deckname>
  /** Whom a moderator has silenced, and until when. */
  verstummt?: Record<string, number>
}

/** An animal and a number for whoever does not write with their profile, or no longer does. */
export interface Deckname {
  tier: Tarnname
  nr: number
  an: boolean
}

export interface Eigenes {
  /** Until when the member wants no notifications. */
  stummBis?: number
  angepinnt?: boolean
  favorit?: boolean
  archiviert?: boolean
  /** As unread, until the member opens it. */
  markiert?: boolean
  /** Only whoever opens the phone's lock gets to see it. */
  gesperrt?: boolean
  /** The member has ended the connection: it is out of their inbox for as long as the chat rests. */
  weg?: boolean
  /** When the member has deleted all of it for themselves. */
  geleert?: number
  /** The ids of the member's own lists that hold it. */
  listen?: string[]
  /** The last message that they have seen. Between two, each message tells it by itself. */
  gelesen?: number
}

/** How a member keeps all their chats. */
export interface Ordnung {
  /** A new message leaves a chat in the archive. */
  archivBehalten: boolean
  listen: ChatListe[]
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
  /** The members whom it mentions. */
  erwaehnt?: string[]
  beilage?: Beilage
  /** The member whom its author recommends. */
  empfohlen?: string
  /** A photo or video; its record lies with the media. The end of its review changes the message. */
  medium?: { id: string; art: Medium['art']; geprueftAm: number; snap?: boolean }
  zugestellt?: number
  gelesen?: number
  /** Both had read receipts on when it was read: its author may know. */
  lesenGezeigt?: boolean
  bearbeitet?: boolean
  /** When it vanishes for all. */
  verschwindet?: number
  /** Its words or picture come from another chat. */
  weitergeleitet?: boolean
  /** Deleted for both. */
  geloescht?: boolean
  /** The album that it was part of: all of one leave one line. */
  ausAlbum?: string
  /** When which member deleted it for themselves. */
  entferntVon: Record<string, number>
  markiertVon: string[]
  /** The translations that a member has asked for, by language. */
  uebersetztFuer?: Record<string, Partial<Record<Sprache, string>>>
  reaktionen: Record<string, string>
  /** The last change that an open chat must hear of, ticks apart. */
  geaendert: number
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
  /** Whoever sent it has taken it back. */
  zurueck?: boolean
  /** Who has deleted its words for themselves. */
  geleertVon?: string[]
  /** The chat it has become. */
  chat?: string
  gesehen?: boolean
}

export interface Umfrage {
  chat: string
  von: string
  frage: string
  antworten: string[]
  endet: number
  /** Who has voted for which answer, by its place. */
  stimmen: Record<string, number>
  /** Open chats know that it is over. */
  gezeigt?: boolean
}
