import type { Befinden } from '@/shell/typen'
import type {
  Anwesenheit,
  ChatAnruf,
  Fixiert,
  Nachricht,
  NachrichtId,
  Nachrichtsatz,
  Serie,
  Zustellung,
} from '../typen'

/** A part of a chat, oldest first; whether there is more on either side, where a load may ask for parts at all. */
export interface Seite<N = Nachricht> {
  nachrichten: N[]
  frueher?: boolean
  spaeter?: boolean
}

/** The messages of any chat as a load brings them: its end, or what came after the message that the load named. */
export interface Neues<N = Nachrichtsatz> extends Partial<Seite<N>> {
  /** How far the member's own messages have come, by their ids. */
  haken?: Record<string, Zustellung>
  bearbeitungen?: { id: NachrichtId; text: string }[]
  /** Whole records changed since the last load, and the ids of those gone. */
  geaendert?: N[]
  entfernt?: NachrichtId[]
  /** Sent back with the next load, so that it brings only what has changed since. */
  stand?: number
  /** The member has locked this chat. */
  gesperrt?: boolean
}

/** What every load of a chat between two brings. */
export interface VerlaufNeues extends Neues {
  tippt?: boolean
  online?: Anwesenheit
  serie?: Serie | null
  /** The member can send them snaps. */
  darf_snap?: boolean
  anrufe?: ChatAnruf[]
  fixiert?: Fixiert[]
  /** Seconds after which new messages delete themselves; 0 for never. */
  timer?: number
  /** The chat that a request has become. */
  match_id?: string | number
  /** The connection may end while the chat is open, and begin again. */
  kann_schreiben?: boolean
  beendet?: boolean
  /** The other has left the member's words unanswered for days: a second line may help. */
  nachfassen?: boolean
}

/** GET "/me/chats/{id}": the chat as it opens. */
export interface ChatVerlauf extends VerlaufNeues {
  anderer?: Gegenueber & { verifiziert?: boolean; befinden?: Befinden | null; aktiv?: boolean }
  bildschutz?: boolean
  /** "match" without one. */
  herkunft?: 'match' | 'freund' | 'raum'
  herkunft_raum?: string
  herkunft_info?: HerkunftInfo | null
  team?: boolean
  anfrage?: { id: string; an_mich?: boolean; erste_nachricht_frei?: boolean } | null
  hinweise?: string[]
}

/** With whom the member talks. */
export interface Gegenueber {
  user?: string
  name?: string
  foto?: string | null
}

export interface HerkunftInfo {
  name?: string
  thema?: string
  art?: string
  kunden_id?: string
  geschuetzt?: boolean
}

/** GET "/me/chats/{id}/suche?q=": the messages that hold these words, newest first. */
export interface ChatTreffer {
  treffer?: Pick<Nachrichtsatz, 'id' | 'von_mir' | 'at' | 'text' | 'beilage'>[]
}
