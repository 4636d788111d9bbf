import type { Anwesenheit, Serie } from '@/chats/typen'
import type { Befinden, Person } from '@/shell/typen'

import type { Sternzeichen } from '@/texts/kennungen/sternzeichen'

/** What a member and one other are to each other, as the member sees it: "an_mich" is a request to them. */
export type Freundschaftsstatus = 'freunde' | 'angefragt' | 'an_mich' | 'keins'

export interface GemeinsamerRaum {
  /** A room that a member has opened goes by its name, a topic room by the text of its id. */
  art: 'kunde' | 'thema'
  id: string
  name?: string
}

export interface Bekannter extends Person {
  gemeinsame_raeume?: GemeinsamerRaum[]
}

export interface Freund extends Bekannter {
  /** Sees the member's stories for close friends. */
  eng: boolean
  /** False while they get no snaps. */
  darf_snap?: boolean
  serie?: Serie
}

/** GET "/me/freundschaften". */
export interface Freundschaften {
  freunde: Freund[]
  /** Who asks the member, and whom the member has asked. */
  anfragen: Bekannter[]
  gesendet: Person[]
  /** Others find the member by the phone number, once that is confirmed. */
  findbar: boolean
  telefon_bestaetigt: boolean
  /** To having the phone book compared; `kontakte_version` goes along when the member agrees. */
  kontakte_einwilligung: boolean
  kontakte_version: string
}

/** GET "/me/freundschaften/{id}/stand". */
export interface Freundschaftsstand {
  status: Freundschaftsstatus
  /** When the friendship ends, nobody can write in their chat until they are friends again. */
  chat_endet?: boolean
}

/** GET "/me/freundschaften/{id}": a person as the member's friend, or as one they may become. */
export interface Freundschaftsperson extends Bekannter {
  at_name?: string
  status: Freundschaftsstatus
  /** Since when they are friends. */
  seit?: string
  gemeinsame_freunde: number
  /** False while they get no snaps. */
  darf_snap?: boolean
}

/** GET "/me/freundschaften/vorschlaege". */
export interface Vorschlaege {
  vorschlaege?: Freundesvorschlag[]
}

export interface Freundesvorschlag extends Bekannter {
  gemeinsame_freunde: number
  gemeinsame_raeume_n: number
  /** "thema:" and a topic, or a room's name. */
  aus_raum?: string
  aus_event?: boolean
}

/** POST "/me/freundschaften/anfragen-alle". */
export interface Anfragenergebnis {
  ergebnis?: Record<string, Freundschaftsstatus | 'begrenzt' | 'nicht_gefunden'>
  /** So many requests went out. */
  angefragt: number
  begrenzt: boolean
  max_pro_tag: number
}

/** GET "/me/kontakte/schluessel": goes into the hash of every number, for one run. */
export interface Kontaktschluessel {
  id: string
  schluessel: string
  /** So many hashes may come at once. */
  max: number
}

/** POST "/me/kontakte/abgleich". */
export interface Kontaktabgleich {
  treffer?: Kontakttreffer[]
}

export interface Kontakttreffer extends Person {
  hash: string
  status: Freundschaftsstatus
}

/** GET "/me/kontakte/einladen": the ways to invite somebody who is no member. */
export interface Einladewege {
  text?: string
  link: string
  whatsapp: string
  sms: string
  /** Puts the text into the member's WhatsApp status. */
  status?: string
  snapchat?: string
  /** A picture of the link as a QR code. */
  qr?: string
}

/** POST "/me/kontakte/finden". */
export interface Suchergebnis {
  personen?: Fund[]
  /** What the text was read as. */
  art?: 'nummer' | 'name'
  nummer?: string
}

export interface Fund extends Person {
  benutzername?: string
  gemeinsame_freunde?: number
  status: Freundschaftsstatus
  chat_id?: string
  /** The member's first message waits for an answer. */
  nachricht_gesendet?: boolean
  /** Goes back with the first message: who found somebody may write to them. */
  such?: Record<string, string | number>
}

/** POST "/me/kontakte/nachricht". */
export interface ErsteNachricht {
  status: 'chat' | 'gesendet'
  match_id?: string
}

/** GET "/me/gratis-chat/team": whom of the service's own people the member may write to. */
export interface Team {
  team?: Teammitglied[]
}

export interface Teammitglied extends Person {
  rolle?: string
  chat_id?: string
}

/** GET "/me/kontakt/{id}": all that the member may see of a person, and do with them. */
export interface Kontakt extends Person {
  at_name?: string
  verifiziert: boolean
  /** Works for the service. */
  team: boolean
  online?: Anwesenheit
  befinden?: Befinden
  /** To write, to call, and to send a snap. */
  darf: Record<'chat' | 'anruf' | 'video' | 'snap', boolean>
  /** A selfie of the member's own is all that is missing to write to them, and to call. */
  erst_selfie?: boolean
  freund: boolean
  /** Since when they are friends. */
  seit?: string
  status: Freundschaftsstatus
  /** One of the member's close friends. */
  bff: boolean
  gemeinsame_freunde: number
  gemeinsame_freunde_liste?: Person[]
  gemeinsame_raeume?: GemeinsamerRaum[]
  /** Month and day: "05-17". */
  geburtstag?: string
  sternzeichen?: Sternzeichen
  bio?: string
  ort?: string
  telefon?: string
  /** Names the person in the member's customer list on the website. */
  crm_code?: string
  /** The chat of the two, and what lies in it. */
  chat_id?: string
  medien?: { anzahl: number; links: number; vorschau?: string[] }
  /** The key of the chat's row in the inbox, and what the member has set for it. */
  schluessel?: string
  stumm?: boolean
  favorit?: boolean
}
