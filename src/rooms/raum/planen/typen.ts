import type { UmfrageBeilage } from '@/chats/beilage/typen'

export const TERMINANTWORTEN = ['ja', 'vielleicht', 'nein'] as const

export type Terminantwort = (typeof TERMINANTWORTEN)[number]

/** GET "/me/kunden-raeume/{number}/anlaesse". */
export interface Anlaesse {
  anlaesse?: Anlass[]
}

/** When and where could we meet? */
export interface Anlass {
  id: string
  titel: string
  text?: string
  status: 'offen' | 'festgelegt' | 'abgesagt'
  /** Until when everybody votes. */
  frist: string
  frist_vorbei: boolean
  planer: string
  ich_planer: boolean
  abgestimmt: number
  /** Beside whoever plans it. */
  eingeladen: number
  /** It takes place from so many on; 0 for any number. */
  mindestens: number
  termine: Termin[]
  orte?: { id: string; name: string; partner: boolean }[]
  /** Where there are several places. */
  ort_wahl?: {
    /** The member's own vote; empty before it. */
    meine?: string
    ergebnis?: { ort_id: string; stimmen: number }[]
    ergebnis_sichtbar: boolean
  }
  termin_id?: string
  ort_id?: string
  erlebnis_id?: string
  /** The date that suits most, for whoever plans it. */
  vorschlag?: { termin_id: string; start: string; ja: number; ort_id?: string; ort?: string }
}

export interface Termin extends Record<Terminantwort, number> {
  id: string
  start: string
  /** The member's own answer; empty before it. */
  meine?: Terminantwort | ''
}

/** POST "/me/kunden-raeume/{number}/anlaesse" */
export interface NeuerAnlass {
  titel: string
  text: string
  termine: { start: string }[]
  orte: Ortsvorschlag[]
  oeffentlicher_ort: boolean
  frist_stunden: number
  mindestens: number
  plaetze: number
  alle_im_raum: boolean
  einladen: string[]
  /** Of the experience that shall be repeated. */
  vorlage_erlebnis_id: string
}

export interface Ortsvorschlag {
  name: string
  partner_id?: string
}

/** GET "/me/erlebnisse/{id}/wieder": what a plan to meet again begins with. */
export interface Vorlage {
  titel?: string
  orte?: Ortsvorschlag[]
  einladen?: { user_id: string }[]
  vorlage_erlebnis_id?: string
}

/** POST "/me/anlaesse/{id}/festlegen" */
export interface Festgelegt {
  erlebnis_id: string
  /** Beside whoever has planned it. */
  dabei: number
  /** Who had said yes, and why they are not among them. */
  nicht_dabei?: { name: string; grund: string }[]
}

/** GET "/me/kunden-raeume/{number}/anlass-leute" */
export interface Anlassleute {
  leute?: { user_id: string; name: string; herkunft: 'freund' | 'raum' }[]
  partner_erlaubt: boolean
}

/** GET "/me/kunden-raeume/{number}/umfragen" */
export interface Raumumfragen {
  laufend?: Raumumfrage[]
  archiv?: Raumumfrage[]
}

export interface Raumumfrage
  extends Required<Omit<UmfrageBeilage, 'art' | 'weg' | 'ergebnis' | 'meine_stimme'>> {
  /** The id of the member's own answer, once they have voted. */
  meine_stimme?: string
  /** Nothing while it is hidden. */
  ergebnis?: { id: string; stimmen: number; anteil: number; platz: number }[]
}
