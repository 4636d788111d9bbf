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
  /** The second code can be had anew, and its account be somebody else's. */
  zweit_wege?: boolean
  email_maskiert?: string
  /** The second code is asked for as others have guessed at the first, not as the account was long unused. */
  viele_versuche?: boolean
  neu?: boolean
  anmelde_token?: string
  /** There is an account with this number, long unused: whoever knows its first name brings that as the second code. */
  vorname_noetig?: boolean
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
  /** The code has opened an account that was there before. */
  bekannt?: boolean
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
  /** The form that the account is to be made of. */
  beitritt?: string
  device_label?: string
}

/** POST "/auth/login". */
export interface KennwortAnmeldung {
  email: string
  password: string
  device_label: string
}

export interface KennwortAngemeldet extends Angemeldet {
  /** The account's address is proved; else its code comes next. */
  verified?: boolean
}

/** POST "/auth/passwort-neu", with the token of the link that came by mail. */
export interface NeuesKennwort {
  token: string
  password: string
  device_label: string
}

/** What a member proves who they are with: their password, or the code that went there. */
export interface Nachweis {
  art: 'passwort' | 'code'
  an?: string
}

/** The details of the refusal of a call that changes how one gets into the account, as long as its `nachweis` is missing. */
export interface Ausweisfrage {
  nachweis: Nachweis
}

/** GET "/me/telefon": the account's number, and the one that is to take its place. */
export interface TelefonStand {
  /** Codes can be sent at this time. */
  verfuegbar: boolean
  bestaetigt: boolean
  /** The confirmed number, or the first one while it waits for its code. */
  nummer_maskiert?: string
  /** The day, as it is to be read. */
  bestaetigt_am?: string
  /** The new number while a change waits for its code. */
  wechsel_maskiert?: string
  aendern: boolean
  /** Something else leads into the account too. */
  entfernen?: boolean
  findbar: boolean
  wa_umgekehrt: boolean
  /** What the member typed last and did not confirm. */
  vorgemerkt?: string
}

/** POST "/me/telefon". */
export type TelefonCodeGesendet = TelefonStand & Partial<CodeGesendet>

/** Another account seems to be the same person's: an answer with its token makes them one. */
export interface Kontoangebot {
  token: string
  frage: string
  /** A code that went to the other account's address must come with a yes. */
  code_noetig?: boolean
  email_maskiert?: string
  gueltig_min?: number
  /** It can be had anew. */
  nochmal?: boolean
  /** In the code's place the first name of the other account, which has no address. */
  vorname_noetig?: boolean
}

/** POST "/me/telefon/bestaetigen". */
export interface NummerBestaetigt {
  zusammenfuehren?: Kontoangebot
  /** The back end has made the accounts one by itself. */
  zusammengefuehrt_auto?: { token?: string; text?: string }
}

/** POST "/me/telefon/whatsapp-auftrag/stand". */
export type NummerStand = NummerBestaetigt & { stand: WhatsAppStand['stand'] }

/** POST "/me/konto-zusammenfuehren". */
export interface KontoAntwort {
  token: string
  ja: boolean
  code: string
}

export interface KontoErgebnis {
  /** Of the account that the two have become. */
  token?: string
  text?: string
  zusammengefuehrt?: boolean
}

/** GET "/me/konto-frage". */
export interface Kontofrage {
  frage?: { id: string; text: string; erklaerung: string } | null
}

/** POST "/me/vervollstaendigen": what a full account has and one for chatting lacks. */
export interface Ergaenzung {
  email: string
  birth_date: string
  gender: string
  country: string
  nachweis?: string
}

export interface ErgaenzungGesendet {
  zusammenfuehren?: Kontoangebot
  /** Where the code went. */
  email?: string
}

/** POST "/auth/geraet-anfrage": the device, and the account by its number or address. */
export type GeraetAnfrage = Partial<Nummer> & {
  email?: string
  device_label: string
  /** This device's last request, whose place it takes. */
  vorige?: string
}

export interface GeraetWartet {
  anfrage: string
  gueltig_s?: number
}

/** POST "/auth/geraet-anfrage/stand" and "/auth/geraet-anfrage/code". */
export interface GeraetStand {
  stand: 'offen' | 'angemeldet' | 'abgelehnt' | 'abgelaufen'
  token?: string
}

/** A device that wants to sign in to the member's account. */
export interface NeuesGeraet {
  id: string
  geraet?: string
  /** The country that the request comes from. */
  land?: string
  code?: string
  /** Several devices have asked, or one was refused today: a yes could let in the wrong one, the code can't. */
  nur_code?: boolean
}

/** POST "/me/geraet-schluessel": a key with which this device signs in again. */
export interface Geraeteschluessel {
  schluessel: string
  id: string
}
