import type { Medium, SnapKurz } from '@/media/typen'
import type { Befinden } from '@/shell/typen'
import type { Beilage } from '../beilage/typen'
import type { Serie, Zustellung } from '../typen'

/** GET "/me/posteingang": every conversation of the member, in the back end's order. */
export interface Posteingang {
  chats: ChatZeile[]
  anfragen: Direktanfrage[]
  ungelesen: number
  ungelesen_je: Record<string, number>
  pimo?: { ungelesen?: number; wann?: string; text?: string }
  archiv?: { behalten?: boolean; ungelesen?: number }
  /** Photos and videos that will soon be deleted. */
  medien_ablauf?: { anzahl: number; hinweis_tage: number }
  /** A new member has steps of their way in before them. */
  einstieg?: boolean
}

/** The same as the back end sends it: what is empty may be missing, and ids may be numbers. */
export interface Posteingangssatz extends Partial<Omit<Posteingang, 'chats' | 'anfragen'>> {
  chats?: (Omit<MitIds<ChatZeile>, 'ungelesen'> & Partial<Pick<ChatZeile, 'ungelesen'>>)[]
  anfragen?: MitIds<Direktanfrage>[]
}

type MitIds<Z> = { [F in keyof Z]: F extends 'id' | `${string}_id` ? Z[F] | number : Z[F] }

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
  /** Somebody has ended it: nobody writes there any more. */
  beendet?: boolean
  /** Before their own selfie the member can neither write here nor call. */
  erst_selfie?: boolean
  serie?: Serie | null
  /** The member can send them snaps. */
  darf_snap?: boolean
  start?: string
  abgesagt?: boolean
  at?: string
  letzte?: LetzteNachricht | null
  /** There were messages, which the member has deleted for themselves. */
  geleert?: boolean
  /** Snaps still to be opened. */
  snaps_neu?: number
  /** The newest of them, or the last message where it is a snap. */
  snap_letzte?: SnapKurz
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
  text?: string
  medium?: Medium['art']
  bild?: boolean
  dauer?: number
  beilage?: Beilage | null
  empfehlung?: boolean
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

export interface Herkunft {
  raum?: string
  name?: string
  thema?: string
  geschuetzt?: boolean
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

/** Whether another device has let this one in: until a code has come back from here, its own lock proves nothing. */
export interface SchlossStand {
  code?: boolean
}

/** The reply to POST "/me/posteingang/schloss": where the code went, as far as its owner needs to know. */
export interface SchlossCode {
  an: string
}
