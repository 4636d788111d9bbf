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

export interface Einladungscodes {
  promoter_code: string | null
  freunde_code: string | null
}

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

/** POST "/auth/telefon/zweitschritt". */
export interface Zweitschritt {
  zweit_token: string
  code: string
  device_label: string
}

export interface Angemeldet {
  token: string
}
