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
  /** Empty while travel mode is off. */
  travel_city?: string
  travel_from?: string
  travel_to?: string
  travel_radius_km?: number
}

export interface Vollstaendigkeit {
  prozent: number
  /** Keys of what is missing: of the field catalogue, and "foto", "alter", "bio", "praeferenzen". */
  fehlt: string[]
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
export type Gruppen = string[] | string | null

export interface TieferAntwort {
  w: string | string[]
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
export type ProfilAenderung = Omit<ProfilAngaben, 'tiefer'> & { tiefer?: Record<string, TieferAntwort | null> }
