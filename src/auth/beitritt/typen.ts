import type { Einladungsfelder } from '@/promoter/typen'

/** Why a person joins: to meet people, to recommend the app as well, or to recommend it alone. */
export const ABSICHTEN = ['kunde', 'beides', 'promoter'] as const
export type Absicht = (typeof ABSICHTEN)[number]

export const GESCHLECHTER = ['frau', 'mann', 'andere'] as const
export type Geschlecht = (typeof GESCHLECHTER)[number]

/** GET "/auth/anmeldung-stand": how joining by e-mail asks. */
export interface AnmeldungStand {
  /** The short form: first what for, then the rest with the birth date. */
  einfach: boolean
  /** It offers an account for chatting alone too. */
  handy: boolean
}

/** What joining by e-mail and by another provider both tell. */
interface Beitritt extends Einladungsfelder {
  nachname: string
  absicht: Absicht
  volljaehrig: true
  agb_version: string
  device_label: string
  promoter_vertrag_ok: boolean
}

/** POST "/auth/register". */
export interface EmailBeitritt extends Beitritt {
  email: string
  display_name: string
  telefon: string
  telefon_land: string
  /** Left out by who recommends alone. */
  gender?: Geschlecht
  language: string
  country: string
  birth_date?: string
}

export interface EmailBeitrittBegonnen {
  /** Comes with the code: by it the account is made of this form, and of no stranger's for the same address. */
  beitritt?: string
}

/** POST "/auth/sozial/abschliessen". */
export interface SozialBeitritt extends Beitritt {
  vorreg_token: string
  vorname: string
  geschlecht?: Geschlecht
  land: string
  sprache: string
}

/** GET "/auth/sozial/anbieter": by which other accounts one may sign in. */
export interface Anbieter {
  google: boolean
  apple: boolean
  /** For browsers, iPhones and Android, in this order. */
  google_client_ids?: string[]
  /** Must come back in the token that a browser brings, once. */
  nonce?: string
}

/** POST "/auth/sozial/apple", from iPhones. */
export interface AppleAnmeldung {
  identity_token: string
  vorname: string
  device_label: string
}

/** POST "/auth/sozial/google" and "/auth/sozial/apple": signed in, or a new person. */
export interface SozialAntwort {
  token?: string
  neu?: boolean
  /** With it the new person's form goes on. */
  vorreg_token?: string
  vorname?: string
  nachname?: string
  anbieter?: 'google' | 'apple'
  /** The provider passes mail on and keeps the address to itself. */
  email_verborgen?: boolean
}
