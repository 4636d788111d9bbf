/** GET and POST "/me/pimo/planen": what Pimo makes of the member's words. Empty while nothing is planned. */
export interface Planvorschlag {
  plan_id: string
  satz?: string
  nachfrage?: Nachfrage
  karten?: Plankarte[]
}

export interface Nachfrage {
  was: 'was' | 'wann' | 'wo'
  optionen?: { wert: string; text: string }[]
}

export type Plankarte = Partnerkarte | Zeitenkarte | Freundekarte | Entwurfkarte | Bestaetigenkarte

/** How a business is booked; without one the member names where to meet. */
export type Buchungsweg = 'kalender' | 'link' | 'anfrage'

export interface Partnerkarte {
  art: 'partner'
  partner_id: string
  name: string
  /** A path of the back end. */
  foto?: string
  kategorie_text?: string
  ort?: string
  km?: number | null
  angebot?: { titel: string; preis?: { text: string } }
  aktion?: { titel: string }
  weg: Buchungsweg
}

export interface Zeitenkarte {
  art: 'zeiten'
  partner_id: string
  partner: string
  /** The one nearest to what was asked for comes first. */
  zeiten: { id: string; text: string; frei: number; start: string }[]
}

export interface Planfreund {
  user_id: string
  name: string
  benutzername?: string
}

export interface Freundekarte {
  art: 'freunde'
  gefunden?: Planfreund[]
  /** Each is a name that several bear. */
  mehrdeutig?: { kandidaten: Planfreund[] }[]
  hinweis?: string
}

export interface Entwurfkarte {
  art: 'entwurf'
  partner_id?: string | null
  slot_id?: string | null
  weg: Buchungsweg | 'ohne'
  freunde?: string[]
  titel: string
  start?: string
  personen: number
  raum_text?: string
  hinweise?: string[]
}

interface Bestaetigenkarte {
  art: 'bestaetigen'
  /** Stands after what the yes sets going. */
  text: string
  knopf: string
}

/** Reply of POST "/me/pimo/planen/bestaetigen". */
export interface Planergebnis {
  text: string
  erlebnis: { id: string }
  /** Where the business takes bookings by itself; a path of the back end. */
  buchen_url?: string
}
