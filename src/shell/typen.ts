/** GET "/me": the signed-in member's account. */
export interface Me {
  id: string
  display_name: string
  email?: string | null
  language: string
  country: string
  nur_chat: boolean
  nur_promoter: boolean
  promoter_aktiv: boolean
  promoter_pausiert: boolean
  /** They have said that they want to be one, and have not applied yet. */
  promoter_offen?: boolean
  /** Simple mode; null until the member was asked. */
  einfache_ansicht: boolean | null
  handy_pflicht: boolean
  geburt_offen: boolean
  land_frage?: LandFrage | null
  warnung?: string | null
  selfie_verifiziert: boolean
  telefon_bestaetigt: boolean
  konto_gesichert: boolean
  loeschen_ohne_passwort: boolean
  deletion_at?: string | null
  /** "oeffentlich" without one. */
  sichtbarkeit?: 'oeffentlich' | 'anonym' | 'verborgen'
  is_test: boolean
}

export interface LandFrage {
  ip_land_name: string
  land_name: string
  aendern_moeglich: boolean
}

/** GET "/funktionen": what the back end shows to this account. */
export type Funktionen = Partial<Record<Funktion, { an: boolean; vorschau: boolean }>>

export const FUNKTIONEN = [
  'absicht',
  'anlass_planen',
  'anruf_link',
  'chat_aussehen',
  'chat_listen',
  'chat_live_standort',
  'chat_sperre',
  'darstellung_waehlen',
  'drimo_reagieren',
  'erlebnis_album',
  'erlebnis_sicherheit',
  'erlebnis_umkreis',
  'erlebnis_werkzeuge',
  'erlebnisse',
  'erwaehnungen_filter',
  'freunde_karte',
  'freundesprofil_mehr',
  'gratis_chat',
  'kanaele',
  'kunden_raeume',
  'kurzvideos',
  'leiste_mehr',
  'linsen_nativ',
  'live_hintergrund',
  'lust',
  'partner',
  'pimo_emojis',
  'stories',
  'telefon_findbar_vorgabe',
  'web_app_neu',
] as const

export type Funktion = (typeof FUNKTIONEN)[number]

/** GET "/me/posteingang/zahl". */
export interface PosteingangZahl {
  /** Chats with unread messages. */
  ungelesen: number
  /** New status posts of other members. */
  status_neu: number
  /** For the app's icon. */
  badge: number
  anrufe_verpasst: number
}

/** GET "/profil/auswahl?lang=": display texts of option keys, among further choices. */
export interface Auswahl {
  texte: Record<string, string>
}

/** The effective appearance: the member's choices, resolved to values. */
export interface Wirksam {
  modus?: 'dunkel' | 'hell' | 'system' | ''
  /** The mode was chosen on this device, and the back end does not know it yet. */
  modus_offen?: boolean
  akzent_wert?: string
  schrift_faktor?: number
  blase_wert?: string
  blase_schrift?: string
  bild_url?: string
  /** Top and bottom. */
  hintergrund_werte?: string[]
}

/** A colour on offer; without a value of its own it is the standard one. */
export interface Farbe {
  id: string
  farbe?: string
}

/** A background on offer, from top to bottom; of one colour without `unten`, and plain without `oben`. */
export interface Hintergrund {
  id: string
  oben?: string
  unten?: string
}

/** The member's own photo as a background. */
export interface Hintergrundfoto {
  /** Set while there is one. */
  bild?: string
  /** A person is looking at it: until then it doesn't show. */
  pruefung?: 'review' | ''
  hinweis?: string
}

/** GET "/me/darstellung". */
export interface Darstellung extends Pick<Hintergrundfoto, 'pruefung' | 'hinweis'> {
  wirksam: Wirksam
  einstellung?: Partial<Record<'akzent' | 'hintergrund' | 'bild' | 'blase' | 'schrift', string>>
  optionen: {
    modi: string[]
    akzente: Farbe[]
    hintergruende: Hintergrund[]
    farben: Farbe[]
    schriften: { id: string }[]
  }
}

/** Option ids; the empty text sets a field back to the default. */
export type DarstellungAenderung = Partial<
  Record<'modus' | 'akzent' | 'hintergrund' | 'blase' | 'schrift', string>
>

export interface Befinden {
  vorlage?: string
  text?: string
  emoji?: string
}

export interface Person {
  user_id: string
  name: string
  foto?: string | null
}
