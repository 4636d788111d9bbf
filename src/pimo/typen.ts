import type { Link } from '@/shell/wege/zielInApp'

/** GET "/me/pimo/status". */
export interface PimoStatus {
  /** The member lets an AI read what they answer. */
  einwilligung: boolean
  /** The talk, or null while there is none to go on with. */
  gespraech?: { fertig: boolean } | null
}

/** The talk in which the member's profile fills itself. Each call that moves it answers with all of it. */
export interface Gespraechsstand {
  /** What was said, the oldest first. */
  messages: Zeile[]
  /** Suggested answers to the current question. */
  optionen?: string[]
  /** What was understood and waits for the member's yes. */
  pending?: Verstanden[]
  /** How many questions were asked. */
  fragen: number
  /** Names the current question: an answer that comes twice, or late, never counts for another. */
  frage?: string
  fertig: boolean
  /** The member has passed over every question. */
  leer?: boolean
}

interface Zeile {
  rolle: 'pimo' | 'du'
  text: string
}

/** POST "/me/pimo/gespraech/antwort". */
export interface Gespraechsantwort {
  text: string
  frage?: string
}

/** A field of the profile: of the catalogue, or after "personality." or "notes.". */
export interface Verstanden {
  feld: string
  wert: string | number | string[]
}

/** GET and PUT "/me/pimo/stimme". */
export interface Stimmeinstellung {
  stimme: Stimme
  /** What Pimo says is read aloud. */
  spricht: boolean
  /** The back end can read aloud, in the member's language. */
  verfuegbar: boolean
  /** Only as a talk begins: what Pimo says before the first question. */
  begruessung?: string
}

export type Stimme = 'frau' | 'mann'

/** GET "/me/serie": the days in a row on which the member came by. */
export interface Tagesserie {
  tage: number
  bis_belohnung: number
  /** Double hearts of the next reward. */
  belohnung: number
  /** Of earlier rewards, still to be given away. */
  extra_doppelherzen?: number
  /** A reward that the member has not seen yet. */
  neu?: { menge: number }
}

/** GET "/me/tagesfrage"; others see the answer on the member's card. */
export interface Tagesfrage {
  frage: string
  optionen: string[]
  antwort?: string
}

/** GET "/me/einrichtung?app=1": how far the account is set up. */
export interface EinrichtungStand {
  schritte: {
    schritt: string
    titel: string
    erledigt: boolean
    /** The member has done their part: what they sent is being checked. */
    wartet?: boolean
  }[]
  /** The key of the step that is due, until all are done. */
  jetzt?: string
  /** Its number, from 1 on. */
  nr: number
  von: number
  fertig: boolean
}

/** GET "/me/pimo-faden": what Pimo writes to the member, and what the member writes back. */
export interface PimoFaden {
  nachrichten?: Fadennachricht[]
  ungelesen?: number
}

export interface Fadennachricht {
  id: string
  /** "du" for the member's own. */
  von: string
  text: string
  bild_url?: string
  wann: string
  neu?: boolean
  knoepfe?: Fadenknopf[]
  /** One button in an older form. */
  link?: Link
  link_text?: string
}

export interface Fadenknopf {
  text: string
  ziel?: Link
  /** What the back end does on a tap; "schreiben" is up to the app. */
  aktion?: string
  erledigt?: boolean
}

/** GET "/me/pimo/karten": what Pimo suggests among people to meet. */
export interface Vorschlagskarte {
  /** "bio", "heute", "nachher", or a tip for an experience. */
  art: string
  ziel_id: string
  /** Of "nachher": what was experienced. */
  ziel?: string
  text: string
  raeume?: Kartenraum[]
  /** The way to a room, with "{raum}" for its key. */
  app_ziel?: string
  nie?: string
  los?: string
  spaeter?: string
  neuer_raum?: string
  bereich?: string
  ja?: string
}

export interface Kartenraum {
  raum: string
  text: string
  n: number
  neu: boolean
}

/** GET "/me/lernen": whether Pimo may learn, and how much it has. */
export interface Lernstand {
  learning_ok: boolean
  gewichte: number
  signale: number
  notizen: number
}

/** GET "/me/pimo/notizbuch". */
export interface Notizbuch {
  learning_ok: boolean
  notizen?: Notiz[]
}

export interface Notiz {
  id: string
  text: string
}
