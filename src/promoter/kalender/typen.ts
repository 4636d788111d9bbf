/** GET "/promoter/kalender?lang=". */
export interface KalenderDaten {
  eintraege?: KalenderEintrag[]
  /** Of the promoter's own link for calendar apps. */
  feed?: { aktiv: boolean }
}

export const GRUPPEN = ['webinare', 'events', 'incentives'] as const

export type Gruppe = (typeof GRUPPEN)[number]

export interface KalenderEintrag {
  id: string
  gruppe: Gruppe
  /** A moment; of an all-day entry its first ten characters are the day, wherever one is. */
  start: string
  ganztag: boolean
  titel: string
  ort?: string
  /** A path of the website. */
  link: string
}

/** In GET "/promoter/incentives?lang=": a reward for who has met its criteria in time and then joins. Days are "2026-12-31". */
export interface IncentiveDaten {
  id: string
  titel: string
  bild?: string
  text?: string
  event_von: string
  event_bis?: string
  ort?: string
  quali_von: string
  quali_bis: string
  quali_vorbei: boolean
  qualifiziert: boolean
  kriterien: Kriterium[]
  /** Places in all, and still free. */
  plaetze?: number
  frei?: number
  status: 'offen' | 'geschlossen'
  dabei: boolean
  anmeldung_offen: boolean
}

export interface Kriterium {
  text: string
  ist: number
  soll: number
  rest: number
  /** Met or not, instead of a count. */
  ja_nein: boolean
  erfuellt: boolean
}

/** POST "/promoter/kalender/feed": the same address for calendar apps, and for whoever copies it. */
export interface Feedlink {
  webcal: string
  url?: string
}
