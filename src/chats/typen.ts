import type { Freundschaftsstatus } from '@/friends/typen'
import type { Overlay } from '@/media/overlay/typen'

/**
 * A message's id; "anf_…" marks the one that travels with a request still open, "anruf_…" a call, "neu_…" one that
 * the back end does not have yet.
 */
export type NachrichtId = number | `anf_${string}` | `anruf_${string}` | `neu_${string}`

export type Zustellung = 'gesendet' | 'zugestellt' | 'gelesen'

/** A photo, a video or a voice message. A change comes as a whole new record. */
export interface Medium {
  id: string
  /** Its path on the back end; of one that is on its way the device's own address. */
  url: string
  art: 'foto' | 'video' | 'sprache'
  /** In dots; only their ratio counts. */
  width?: number
  height?: number
  /** Seconds. */
  dauer?: number
  /** A video that moves by itself, without sound. */
  live?: boolean
  snap?: boolean
  /** Opens once. */
  einmal?: boolean
  /** The member may see the picture now. */
  sichtbar?: boolean
  /** Blurred until the member reveals it; "nackt" when it may show naked skin, else it is from a stranger. */
  unscharf?: boolean
  unscharf_grund?: string
  abgelaufen?: boolean
  entfernt?: boolean
  von_mir?: boolean
  /** What opens once has been opened. */
  geoeffnet?: boolean
  /** "approved" or "rejected"; anything else while somebody looks at it. */
  status?: string
  /** What the review says. */
  reason?: string
  /** Whoever got it has taken a screenshot. */
  screenshot?: boolean
  /** The member may save it. */
  speichern?: boolean
  overlay?: Overlay
  /** It goes soon, on the day "YYYY-MM-DD". */
  bald_weg?: boolean
  weg_am?: string
  /** What was sent together bears the same id. */
  album?: string
  /** What a voice message says, once the member has asked for it. */
  abschrift?: Abschrift
}

export interface Abschrift {
  text: string
  /** The same in a few words, where it is long. */
  kurz?: string
}

/** The reply to POST a chat's path + "/medium". */
export interface MediumGesendet {
  medium: Medium
}

export interface Reaktion {
  /** An emoji, or the id of one of Pimo's pictures ("pimo_…"). */
  emoji: string
  n: number
  meine: boolean
}

/** An animated sticker, as sent with a message. */
export interface StickerBeilage {
  art: 'sticker'
  id?: string
  /** The strip of pictures, or the path of the sender's avatar. */
  bild: string
  bilder?: number
  ms?: number
  avatar?: boolean
  bewegung?: string
  /** No longer available. */
  weg?: boolean
}

/** A place, as it was when it was sent. */
export interface OrtBeilage {
  art: 'ort'
  id: string
  lat: number
  lng: number
  name?: string
  /** A page with a map: its path on the back end. */
  karte: string
}

/** Where somebody is, for a while. */
export interface LiveBeilage {
  art: 'live'
  id: string
  /** It still goes on. Then it has an end, and a page as a place has. */
  aktiv?: boolean
  bis?: string
  karte?: string
  meins?: boolean
}

export interface ErlebnisBeilage {
  art: 'erlebnis'
  id: string
  titel?: string
  start?: string
  ort?: string
  vorbei?: boolean
  /** The reader can't see it (any more). */
  weg?: boolean
}

export interface UmfrageBeilage {
  art: 'umfrage'
  id: string
  frage?: string
  antworten?: readonly { id: string; text: string }[]
  /** Each answer's share in percent. */
  ergebnis?: readonly { id: string; anteil: number }[]
  ergebnis_sichtbar?: boolean
  /** The id of the member's own answer; empty before they have voted. */
  meine_stimme?: string
  /** "offen" while it runs. */
  status?: string
  stimmen_gesamt?: number
  endet_at?: string
  weg?: boolean
}

export interface KontaktBeilage {
  art: 'kontakt'
  user_id: string
  name?: string
  /** Without its "@". */
  benutzername?: string
  /** What the person is to the reader. */
  status?: Freundschaftsstatus
  weg?: boolean
}

/** Somebody has set after how long new messages vanish. */
export interface TimerBeilage {
  art: 'timer'
  /** 0 for never. */
  sekunden: number
  wer?: string
}

/** Sent on the website; here it can be opened. */
export interface DokumentBeilage {
  art: 'dokument'
  id: string
  name?: string
  /** How the file's name ends. */
  endung?: string
  /** Bytes. */
  groesse?: number
  weg?: boolean
  abgelaufen?: boolean
}

/** What a message carries beside its text, by the field `art`. */
export type Beilage =
  | StickerBeilage
  | OrtBeilage
  | LiveBeilage
  | ErlebnisBeilage
  | UmfrageBeilage
  | KontaktBeilage
  | TimerBeilage
  | DokumentBeilage

/** GET "/me/chat-kontakte": the friends whom the member can pass on. */
export interface TeilbareKontakte {
  kontakte?: { user_id: string; name: string; benutzername: string }[]
}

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

export interface Empfehlung {
  name: string
  alter?: number
  /** They can't be met any more. */
  weg?: boolean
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
}

export interface Befinden {
  vorlage?: string
  text?: string
  emoji?: string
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

export interface HerkunftInfo {
  name?: string
  thema?: string
  art?: string
  kunden_id?: string
  geschuetzt?: boolean
}

/** A part of a chat, oldest first; whether there is more on either side, where a load may ask for parts at all. */
export interface Seite<N = Nachricht> {
  nachrichten: N[]
  frueher?: boolean
  spaeter?: boolean
}

/** The messages of any chat as a load brings them: its end, or what came after the message that the load named. */
export interface Neues<N = Nachricht> extends Seite<N> {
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
  anrufe?: ChatAnruf[]
  fixiert?: Fixiert[]
  /** Seconds after which new messages delete themselves; 0 for never. */
  timer?: number
  /** The chat that a request has become. */
  match_id?: string
  /** The connection may end while the chat is open, and begin again. */
  kann_schreiben?: boolean
  beendet?: boolean
  /** The other has left the member's words unanswered for days: a second line may help. */
  nachfassen?: boolean
}

/** With whom the member talks. */
export interface Gegenueber {
  user?: string
  name?: string
  foto?: string | null
}

/** GET "/me/chats/{id}": the chat as it opens. */
export interface ChatVerlauf extends VerlaufNeues {
  anderer?: Gegenueber & { verifiziert: boolean; befinden?: Befinden | null; aktiv: boolean }
  bildschutz: boolean
  herkunft: 'match' | 'freund' | 'raum'
  herkunft_raum?: string
  herkunft_info?: HerkunftInfo | null
  team: boolean
  anfrage?: { id: string; an_mich: boolean; erste_nachricht_frei: boolean } | null
  hinweise: string[]
  kann_schreiben: boolean
  nachfassen: boolean
  beendet: boolean
}

/** GET "/me/chats/{id}/suche?q=": the messages that hold these words, newest first. */
export interface ChatTreffer {
  treffer: Pick<Nachricht, 'id' | 'von_mir' | 'at' | 'text'>[]
}

/** GET "/me/nachrichten/{id}/info": how far the member's own message came, and when. */
export interface NachrichtInfo {
  gesendet: string
  /** Empty until then. */
  zugestellt: string
  gelesen: string
  /** Both have read receipts on. */
  lesebestaetigung: boolean
}

/** GET "/me/posteingang": every conversation of the member, in the back end's order. */
export interface Posteingang {
  chats: ChatZeile[]
  anfragen: Direktanfrage[]
  ungelesen: number
  ungelesen_je: Record<string, number>
  pimo?: { ungelesen: number; wann: string; text: string }
  archiv?: { behalten: boolean; ungelesen: number }
  /** Photos and videos that will soon be deleted. */
  medien_ablauf?: { anzahl: number; hinweis_tage: number }
}

/** A list of chats that the member has made. */
export interface ChatListe {
  id: string
  name: string
}

/** GET "/me/chat-listen" */
export interface ChatListen {
  listen?: ChatListe[]
}

/** The reply to POST "/me/posteingang/schloss": where the code went, as far as its owner needs to know. */
export interface SchlossCode {
  an: string
}

export interface Herkunft {
  raum?: string
  name?: string
  thema?: string
  geschuetzt?: boolean
}

export interface ChatZeile {
  id: string
  chat_id?: string
  art: 'direkt' | 'event' | 'gruppe' | 'raum'
  typ: 'match' | 'freund' | 'anfrage' | 'gruppe' | 'raum' | 'kunde' | 'event'
  name: string
  user_id?: string
  foto?: string | null
  erlebnis_id?: string
  kunden_id?: string
  raum?: string
  region?: string
  herkunft?: Herkunft | null
  /** A message request between people who are not contacts. */
  kontakt?: boolean
  team?: boolean
  befinden?: Befinden | null
  verifiziert?: boolean
  aktiv?: boolean
  /** Before their own selfie the member can neither write here nor call. */
  erst_selfie?: boolean
  serie?: Serie | null
  start?: string
  abgesagt?: boolean
  at?: string
  letzte?: LetzteNachricht | null
  /** There were messages, which the member has deleted for themselves. */
  geleert?: boolean
  snaps_neu?: number
  ungelesen: number
  markiert?: boolean
  erwaehnt?: number
  stumm?: boolean
  /** When that ends; none for good. */
  stumm_bis?: string
  /** The row's key for every action on it; without it there is none. */
  stumm_schluessel?: string
  angepinnt?: boolean
  favorit?: boolean
  gesperrt?: boolean
  im_archiv?: boolean
  /** Not opened for a long time. */
  versunken?: boolean
  listen?: string[]
}

export interface LetzteNachricht {
  at: string
  von_mir: boolean
  /** Absent where there are no read receipts. */
  gelesen?: boolean | null
  status?: Zustellung
  text: string
  medium?: Medium['art']
  bild?: boolean
  dauer?: number
  beilage?: Beilage | null
  /** Deleted for both: there is nothing left to read. */
  geloescht?: boolean
  /** The sender's name in groups and rooms. */
  wer?: string
  wer_anon_key?: string
}

/** Somebody who would like to write to the member. */
export interface Direktanfrage {
  id: string
  anfrage_id: string
  user_id: string
  name: string
  foto?: string | null
  chat_id: string
  kontakt?: boolean
  gemeinsame?: number
  herkunft?: Herkunft | null
  text?: string
  /** The text has patterns that are common in fraud. */
  hinweis?: boolean
  neu?: boolean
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
