import type { Freundschaftsstatus } from '@/friends/typen'
import type { StickerBeilage } from '@/media/typen'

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

type Satz<B> = B extends Beilage ? Pick<B, 'art'> & Partial<B> : never

/** The same as the back end sends it: what is empty may be missing. */
export type Beilagensatz = Satz<Beilage>

/** GET a chat's path + "/erlebnisse": what the member takes part in, and the others there may know of. */
export interface TeilbareErlebnisse {
  /** The next one first. */
  erlebnisse?: ErlebnisBeilage[]
  /** The name of whom the member could plan something with, where only two talk. */
  mit?: string
}

/** GET "/me/chat-kontakte": the friends whom the member can pass on. */
export interface TeilbareKontakte {
  kontakte?: { user_id: string; name: string; benutzername: string }[]
}
