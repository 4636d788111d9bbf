/** Today's picks, everybody who fits, or those who got a no some time ago and have changed since. */
export type Modus = 'vorschlaege' | 'alle' | 'zweiter'

/** A like, a no, and a like that the other hears of at once. */
export type Antwortart = 'ja' | 'nein' | 'sehr'

/** GET "/me/fuer-dich": a page of people to answer. */
export interface FuerDich {
  /** False while the deck is not open to the member; `grund` says why. */
  bereit: boolean
  grund?: string
  foto_fehlt?: boolean
  freischaltung?: Freischaltung
  /** The member sees the deck and can't answer yet: "selfie" misses, or the photo awaits its approval. */
  vorschau?: string
  vorschlaege?: Vorschlag[]
  mag_dich?: Interessent[]
  /** The same, where a back end has no other list. */
  sehr_interessiert?: Interessent[]
  /** Double hearts left today. */
  sehr_uebrig: number
  /** Names the last person of this page. */
  cursor?: string
  ende: boolean
  /** The day of the picks, and behind a colon what else tells selections apart. */
  tag?: string
  /** The hour at which new picks arrive. */
  takt_stunde?: number
  picks_gesamt?: number
  betriebe?: WischBetrieb[]
  mischung?: { nach?: number; angebote_im_stapel: boolean }
  heute?: { ausgeblendet: number }
}

/** How many have joined of those who are needed before the deck opens. */
interface Freischaltung {
  offen: boolean
  frauen?: number | null
  maenner?: number | null
  schwelle: number
}

/** A person as the deck and the details show them. */
export interface Vorschlag {
  user_id: string
  name: string
  alter: number
  fotos: string[]
  /** The fit, in percent; also part by part. */
  score: number
  komponenten: Record<string, number | null>
  verifiziert: boolean
  handy_bestaetigt: boolean
  region?: string
  distanz_km?: number | null
  /** Where the person travels just now. */
  reise?: string
  ziel?: string
  kontext: string
  lust?: { art: string; emoji: string }
  neu: boolean
  des_tages: boolean
  zweiter_blick?: { neu?: Neuigkeit[]; mag_dich?: boolean }
  gemeinsame_freunde?: number
  privat?: { arten?: string[] }
  tagesfrage?: { frage: string; antwort: string }
  groesse_cm?: number
  sprachen?: string[]
  sternzeichen?: string
  musik?: string
  aktiv?: string
  raum_antworten?: { raum: string; antworten: Raumantwort[] }[]
  tiefer?: Antwort[]
  prompts?: { k: string; t: string }[]
  /** What they show of their protected area, as it is kept: by field, each value as a text. */
  anvertraut?: Record<string, string>
  bio?: string
  interessen: string[]
}

/** Values out of a list, own words, or both. */
interface Gesagt {
  w?: string | string[]
  t?: string
}

export interface Antwort extends Gesagt {
  id: string
}

export interface Raumantwort extends Gesagt {
  frage: string
  liste?: string
}

/** What has changed about a person since they got a no. */
export type Neuigkeit =
  { art: 'fotos'; n?: number } | { art: 'raeume'; raeume: string[] } | { art: 'interessen'; werte: string[] }

/** Somebody who likes the member. */
export interface Interessent extends Vorschlag {
  art: 'ja' | 'sehr'
  nachricht?: string
  /** What of the member's the like was given on. */
  bezug?: { art: 'foto' | 'prompt'; t?: string }
}

/** A partner business in the deck. */
export interface WischBetrieb {
  id: string
  name: string
  foto?: string
  hauptsparte?: string
  ort?: string
  distanz_km?: number | null
  /** The offer of the week and its last day: "2024-03-05". */
  angebot?: string
  angebot_bis?: string
  vorteil?: string
}

/** POST "/me/wischen". */
export interface Wischergebnis {
  sehr_uebrig: number
  match: boolean
  match_id?: string
}

/** GET "/profile/{id}/erklaerung": why the two fit. */
export interface Erklaerung {
  gruende?: string[]
  unterschiede?: string[]
  einstieg?: string
  /** "pimo" where an AI has worded it. */
  quelle: string
}

/** GET "/me/umkreis": who is near, without telling where. */
export interface Umkreis {
  bereit: boolean
  grund?: string
  grund_code?: string
  standort_fehlt?: boolean
  personen?: Nahe[]
  /** The three distances in km, from the inside out. */
  ringe: number[]
}

export interface Nahe {
  user_id: string
  name: string
  foto?: string | null
  ring: 1 | 2 | 3
  /** In degrees, at random: it carries no place. */
  winkel: number
  distanz_km: number
}

/** GET and PUT "/me/heute": what the member feels like until midnight; nothing chosen means everything. */
export interface HeuteWahl {
  optionen?: { id: string; emoji: string }[]
  wahl?: string[]
  vorschlag?: string
}

/** GET and PUT "/me/raum-matching": private rooms, and whether each also counts among everybody. */
export interface RaumMatching {
  raeume?: { raum: string; art: string; an: boolean }[]
}
