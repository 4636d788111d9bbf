import type { Befinden } from '@/shell/typen'
import type { Auswahl } from '../shell/typen'
import type { Einwilligung } from '../texts/kennungen/einwilligungen'

/** GET "/me/profil": the member's own profile. A field that is absent was never set. */
export interface ProfilDaten extends ProfilAngaben {
  vollstaendigkeit?: Vollstaendigkeit
  /** The member has chosen a room for love and partnership. */
  dating_raum?: boolean
  max_fotos?: number
  /** Wishes for a partner by criterion, written through "/me/praeferenzen". */
  praeferenzen?: Record<string, { value: unknown; weight: 'muss' | 'bevorzugt' | 'egal' }>
  location_enabled?: boolean
  /** 0 stands for the whole country. */
  radius_km?: number
  lat?: number
  lon?: number
  /** Where the home place was chosen by its name: others read it in place of the region. */
  city?: string
  /** Empty while travel mode is off. */
  travel_city?: string
  travel_lat?: number
  travel_lon?: number
  travel_from?: string
  travel_to?: string
  travel_radius_km?: number
}

export interface Vollstaendigkeit {
  prozent: number
  /** Keys of what is missing: of the field catalogue, and "foto", "selfie", "standort", "alter", "bio", "praeferenzen". */
  fehlt?: string[]
}

/** What the member writes, field by field. */
export interface ProfilAngaben {
  region?: string | null
  height_cm?: number | null
  languages?: string[]
  erleben?: string[]
  gruppengroesse?: string | null
  zeiten?: string[]
  haeufigkeit?: string | null
  nur_mit?: Gruppen
  industry?: string | null
  education?: string | null
  children?: string | null
  smoking?: string | null
  alcohol?: string | null
  diet?: string | null
  pets?: string | null
  religion?: string | null
  interests?: string[]
  /** Up to three, all of them in `interests` too. */
  top_interests?: string[]
  seeking?: Gruppen
  goal?: string | null
  wants_children?: string | null
  wishes?: string[]
  /** Answers to deeper questions, by question id. */
  tiefer?: Record<string, TieferAntwort>
  personality?: Persoenlichkeit
  prompts?: Profilsatz[]
  bio?: string | null
  /** The next question of the set-up questionnaire; 18 when it is finished. */
  onboarding_step?: number
  einfache_ansicht?: boolean | null
  read_receipts?: boolean
  geburtstag_freunden?: boolean
  zodiac_visible?: boolean
  /** On unless 0 or false, as are the three below. */
  tippt_zeigen?: boolean | 0 | 1
  online_zeigen?: boolean | 0 | 1
  gemeinsame_freunde_zeigen?: boolean | 0 | 1
  link_vorschau?: boolean | 0 | 1
}

/** "frauen", "maenner" and "divers" as a list or joined by commas; "alle" or nothing means all three. */
export type Gruppen = readonly string[] | string | null

export interface TieferAntwort {
  w: string | string[]
  /** Own words, and whether others see the answer on the profile. */
  t?: string
  s?: 'matching' | 'profil'
}

export interface Persoenlichkeit extends Partial<Record<SkalaKey, number>> {
  comm_style?: 'persoenlich' | 'telefon' | 'nachrichten'
  conflict_style?: 'ansprechen' | 'abwarten' | 'abstand'
}

export type SkalaKey =
  | 'introvertiert_extrovertiert'
  | 'spontan_planend'
  | 'ruhig_lebhaft'
  | 'humor'
  | 'romantik'
  | 'direkt'
  | 'naehe'
  | 'freiraum'

/** A sentence start and the member's own ending. */
export interface Profilsatz {
  k: string
  t: string
}

/** PUT "/me/profil": changes the fields it names and no other; a deeper answer set to null is removed. */
export type ProfilAenderung = Omit<ProfilAngaben, 'tiefer'> & {
  tiefer?: Record<string, TieferAntwort | null>
}

/** GET "/profil/auswahl?lang=": lists of values for the field catalogue, and their texts in that language. */
export interface ProfilAuswahl extends Auswahl {
  regionen: readonly string[]
  sprachen: readonly string[]
  erleben: readonly string[]
  gruppengroesse: readonly string[]
  zeiten: readonly string[]
  haeufigkeit: readonly string[]
  berufsfelder: readonly string[]
  bildung: readonly string[]
  haustiere: readonly string[]
  religion: readonly string[]
  interessen: readonly string[]
  goals: readonly string[]
  wuensche: readonly string[]
  /** How Pimo can write a bio. */
  stile?: readonly string[]
  /** The choices of each deeper question. */
  tiefer: Record<string, { optionen: readonly string[] }>
}

/** The same, with what the wishes for a partner and the protected area offer. */
export interface Wunschauswahl extends ProfilAuswahl {
  lebensstil: readonly string[]
  orientierung: readonly string[]
  beduerfnisse: readonly string[]
  vorlieben: readonly string[]
  grenzen: readonly string[]
  beziehungsmodell: readonly string[]
  /** In km; 0 is the whole country. */
  radien: readonly number[]
  /** What one can wish for in a partner, and how much a wish can count. */
  praeferenzen: readonly string[]
  gewichte: readonly string[]
}

/** GET "/me/fotos": the own photos in their order; the first is the profile picture. */
export interface ProfilFoto {
  id: string
  /** "approved", "rejected", or anything else while under review. */
  status: string
  /** Why the review turned the photo down, or what to change. */
  reason?: string
  /** Says that the photo looks like a logo, for which there is a better place. */
  firmenlogo_tipp?: string
  /** Changes with the picture, so that a new crop shows in place of the old one. */
  stand?: string
}

/** What PIMO sees in a photo. */
export interface FotoFeedback {
  /** "gut", "mittel", or another word for a weaker photo. */
  qualitaet?: string
  gesicht_sichtbar?: boolean
  zu_dunkel?: boolean
  unscharf?: boolean
  sonnenbrille_verdeckt?: boolean
  text_oder_logo?: boolean
  personen?: number
  hinweis?: string
}

/** POST "/me/fotos": the new photo, or the company logo that the picture became instead. */
export type FotoHochgeladen =
  | (ProfilFoto & {
      als_firmenlogo?: false
      feedback?: FotoFeedback
      /** The new photo was put in front as the best one. */
      nach_vorn?: boolean
      verifikation_text?: string
    })
  | { als_firmenlogo: true; firmenlogo: FirmenlogoStand; text: string; firmenlogo_tipp?: string }

/** PUT "/me/fotos/{id}/ausschnitt". */
export interface AusschnittErsetzt {
  status: string
  reason?: string
  verifikation_text?: string
}

/** GET "/me/verifikation". */
export interface VerifikationStand {
  verifiziert: boolean
  seit?: string
  /** A person still looks at the last selfie. */
  in_pruefung?: boolean
  /** What a new profile picture means for the verification. */
  wechsel_text?: string
}

/** POST "/me/verifikation/geste": what the next selfie must show. */
export interface GesteStand {
  geste: string
  bild?: GesteBild
}

export interface GesteBild {
  gesicht?: string
  hand?: string
  /** "oben", "unten", "seite", "ohr" or "kinn". */
  wo?: string
}

/** POST "/me/verifikation/selfie". */
export interface SelfieErgebnis {
  /** "verifiziert", "pruefung" while a person looks at it, anything else when it failed. */
  ergebnis: string
  /** How far the faces match, and how far they must, in per cent. */
  wert: number
  grenze?: number
  grund?: string
  geste?: string
  geste_ausgefuehrt?: boolean
  /** For the next try. */
  geste_bild?: GesteBild
  hinweis?: string
}

/** GET "/orte?q=": the places of that name, the best first. */
export interface Ort {
  name: string
  /** With what tells it apart from others. */
  anzeige?: string
  lat: number
  lon: number
}

/** POST "/me/pimo/bio/vorschlaege". */
export interface BioVorschlaege {
  varianten?: { text: string }[]
}

/** POST "/me/pimo/bio/check". */
export interface BioBefund {
  /** "gut", "ok" or "ueberarbeiten". */
  gesamt: string
  staerke?: string
  befunde?: { hinweis: string }[]
}

/** GET "/me/abzeichen?lang=": the badges by group. */
export interface AbzeichenStand {
  gruppen?: Record<string, Abzeichen[]>
}

export interface Abzeichen {
  id: string
  /** The path of its picture. */
  bild: string
  titel: string
  erreicht: boolean
  seit?: string
  fortschritt?: string
  nutzen?: string
}

/** GET "/me/firmenlogo". */
export interface FirmenlogoStand {
  /** The account may show a company logo. */
  darf: boolean
  logo: boolean
  /** Others see it after the review. */
  in_pruefung?: boolean
  /** The logo's version. */
  id?: string | null
}

/** GET "/me/consents": a purpose that is missing or falsy is not granted. */
export type Einwilligungen = Partial<Record<Einwilligung, unknown>>

/** GET "/me/tiefer": the deeper questions on offer. */
export interface TieferStand {
  vorschlaege?: TiefereFrage[]
}

export interface TiefereFrage {
  id: string
  /** "einzel" for one choice; anything else allows several. */
  art: string
  optionen: readonly string[]
  /** Of several choices; none or 0 for no limit. */
  max?: number
}

/** PUT "/me/tiefer": an answer, own words and who may see it; or that the question is skipped. */
export type TieferAntworten =
  | { id: string; w: string | string[]; t: string; s: 'matching' | 'profil' }
  | { id: string; ueberspringen: true }

/** GET "/me/ich-info": what the member is called, and how they feel. */
export interface IchInfoStand {
  display_name: string
  /** The account has a name and no mood. */
  nur_name: boolean
  /** Of its name, within 30 days. */
  aenderungen_uebrig: number
  aenderungen_max: number
  befinden?: Befinden | null
  /** The ready-made moods by key, each with its emoji. */
  vorlagen?: Record<string, string>
}

/** PUT "/me/befinden". */
export interface BefindenNeu extends Required<Befinden> {
  dauer: Dauer
  /** What the device's clock lacks to UTC, for where the day ends. */
  tz_minuten: number
}

/** How long a mood stays. */
export type Dauer = '1h' | '4h' | 'heute' | 'nie'

/** GET "/me/benutzername". */
export interface BenutzernameStand {
  /** Without its "@". */
  benutzername: string
  /** Leads to the member, and invites who has no account. */
  link: string
  /** When it may be changed again; missing while it may. */
  aenderbar_ab?: string
  /** Made from the member's name, and not yet chosen by them. */
  vorgeschlagen: boolean
  findbar_benutzername: boolean
  findbar_name: boolean
  /** Missing without an e-mail address. */
  findbar_email?: boolean
}

/** GET "/me/geschlecht". */
export interface GeschlechtStand {
  gender?: Geschlecht | null
  /** The team asks the member to look at it again. */
  frage_offen: boolean
  darf_aendern: boolean
  waehlbar?: readonly Geschlecht[]
}

export type Geschlecht = 'frau' | 'mann' | 'andere'

/** GET "/me/consents/folgen": the topics of the rooms that the member leaves with each withdrawal. */
export type Widerrufsfolgen = Partial<Record<Einwilligung, readonly string[]>>

/** GET "/me/loeschung": what does not take place, or without the member, once they have asked to be deleted. */
export interface Loeschfolgen {
  abgesagt: string[]
  /** What becomes of what they have earned as a promoter, in the back end's words. */
  verdienst?: string
}
