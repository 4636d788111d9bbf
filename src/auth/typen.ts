import type { Einladungsfelder } from '@/promoter/typen'

export type Kanal = 'whatsapp' | 'sms' | 'email'

/** GET "/auth/telefon/aufgabe": a puzzle that makes mass requests dear. */
export interface Aufgabe {
  aufgabe: string
  bits?: number
  min_s?: number
  gueltig_s?: number
}

/** What a code request carries of the solved puzzle. */
export interface Arbeitsnachweis {
  aufgabe: string
  loesung: string
}

export type Einladungscodes = Pick<Einladungsfelder, 'promoter_code' | 'freunde_code'>

export interface Nummer {
  nummer: string
  land: string
}

/** GET "/auth/telefon/stand": may one sign in by phone? */
export interface TelefonOffen {
  offen: boolean
  zu_text?: string
  wa_umgekehrt?: boolean
}

/** POST "/auth/telefon/code". */
export type CodeAnfrage = Nummer & Einladungscodes & Arbeitsnachweis & { kanal: Kanal }

export interface CodeGesendet {
  kanal: Kanal
  nummer_maskiert: string
  sms_nach_s?: number
}

/** POST "/auth/telefon/bestaetigen". */
export type CodeBestaetigung = Nummer & Einladungscodes & { code: string; device_label: string }

/** A confirmed number: signed in, one more code to come, or a person without an account. */
export interface Bestaetigt {
  token?: string
  email_noetig?: boolean
  zweit_token?: string
  email_maskiert?: string
  neu?: boolean
  anmelde_token?: string
}

/** POST "/auth/telefon/whatsapp-auftrag". */
export type WhatsAppAnfrage = Nummer & Einladungscodes & Arbeitsnachweis

/** The number is confirmed once `text` has come from it by WhatsApp. */
export interface WhatsAppAuftrag {
  auftrag: string
  /** Opens WhatsApp with the text ready to be sent. */
  wa_link: string
  text: string
}

/** POST "/auth/telefon/whatsapp-auftrag/stand". */
export type WhatsAppFrage = Einladungscodes & { auftrag: string; device_label: string }

export type WhatsAppStand = Bestaetigt & { stand: 'offen' | 'bestaetigt' | 'abgelaufen' }

/** POST "/auth/telefon/zweitschritt". */
export interface Zweitschritt {
  zweit_token: string
  code: string
  device_label: string
}

export interface Angemeldet {
  token: string
}

/** POST "/auth/telefon/registrieren": a new account for a confirmed number. */
export interface Registrierung extends Einladungsfelder {
  anmelde_token: string
  vorname: string
  volljaehrig: true
  /** Friends who have the number may find the member by it. */
  findbar: boolean
  agb_version: string
  sprache: string
  land: string
  device_label: string
}

/** POST "/auth/login-code" and "/auth/resend" answer with a refusal, or with nothing when a code is sent. */
export interface EmailCodeGesendet {
  hinweis?: string
}

/** POST "/auth/verify". */
export interface EmailBestaetigung {
  email: string
  code: string
  /** A phone number just confirmed, which joins the account. */
  telefon_token?: string
}
