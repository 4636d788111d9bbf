import type { Punkt } from '@/map/typen'

/** GET "/partner/{id}": a partner business, as everybody may see it. */
export interface Partner {
  id: string
  name: string
  kategorie: string
  hauptsparte?: string
  ort: string
  fotos: string[]
  videos?: { id: string; url: string }[]
  bewertung?: { sterne: string; anzahl: number }
  leistungen: Leistung[]
  aktionen?: Aktion[]
  /** What members get there; the check-in makes a voucher of it. */
  vorteil?: string
  beschreibung?: string
  angebot?: string
  oeffnungszeiten?: string
  website?: string
  links?: { art: string; url: string }[]
  /** It has slots to book. */
  kalender: boolean
  /** Leads to its own booking system. */
  buchen_url?: string
}

export interface Aktion {
  id: string
  titel: string
  text?: string
  /** Its last day, "2024-03-05". */
  bis: string
}

export interface Leistung {
  id: string
  titel: string
  /** "fest" for a fixed price; all others are on request. */
  preis?: string
  preis_rappen?: number | null
  waehrung?: string
  preis_einheit?: string
  personen_min?: number
  personen_max?: number
}

/** GET "/partner/{id}/slots". */
export interface Slots {
  kalender: boolean
  slots?: Slot[]
}

export interface Slot {
  id: string
  /** The instant; what clocks show there is `start_lokal`, "05.03.2024 19:00". */
  start: string
  start_lokal: string
  zone?: string
  leistung?: string
  leistung_id?: string
  frei: number
  abgesagt: boolean
}

/** What bookings and requests have in common. */
interface Vorgang {
  id: string
  partner_id: string
  partner: string
  personen: number
  erlebnis_id?: string
  /** This member made it, not somebody else who takes part. */
  eigene: boolean
  /** The business's own words. */
  antwort?: string
}

export interface PartnerBuchung extends Vorgang {
  start_lokal: string
  status: 'offen' | 'bestaetigt' | 'abgelehnt' | 'storniert'
  erschienen: boolean
  kann_stornieren: boolean
}

/** Asks for a table or for a group. */
export interface PartnerAnfrage extends Vorgang {
  leistung?: string
  /** "2024-03-05" and, where one was named, "19:00". */
  datum: string
  zeit?: string
  status: 'offen' | 'angenommen' | 'abgelehnt' | 'zurueckgezogen'
  vorschlag_datum?: string
  vorschlag_zeit?: string
  kann_vorschlag_annehmen: boolean
  kann_zurueckziehen: boolean
}

/** GET "/checkin-info/{token}": whose code it is. */
export interface CheckinInfo {
  name: string
  ort: string
  vorteil?: string
}

/** A check-in with its voucher. Its times are in ISO 8601. */
export interface PartnerCheckin {
  id: string
  partner: string
  ort: string
  vorteil?: string
  server_zeit: string
  gueltig_bis: string
  /** The member had already checked in there on that day. */
  schon: boolean
  bewertet: boolean
  /** Those that now count as kept. */
  buchungen?: string[]
  wie_wars?: { ab?: string; ziel: string; ziel_id: string }
  raum_frage?: Raumfrage
}

export interface Raumfrage {
  partner_id: string
  betrieb: string
  raum: string
  chat: string
}

/** GET "/me/partner-checkins". */
export interface Gutscheine {
  checkins?: { id: string; partner: string; ort: string; vorteil?: string; gueltig: boolean }[]
  serie_wochen?: number
}

/** GET "/partner/kategorien" lists them in `hauptsparten`. */
export interface Sparte {
  id: string
  emoji: string
  farbe: string
  kategorien: string[]
}

/** GET "/partner/karte?bbox=…": the businesses of a stretch of the map. */
export interface PartnerImBild {
  partner?: Kartenpartner[]
  /** There are more than these. */
  mehr: boolean
}

export interface Kartenpartner
  extends Punkt,
    Pick<Partner, 'id' | 'name' | 'hauptsparte' | 'kategorie' | 'ort' | 'vorteil' | 'angebot'> {
  foto?: string
  aktion?: string
  preis_ab?: Preis
}

export interface Preis {
  rappen: number
  waehrung?: string
  einheit?: string
}

/** GET "/me/raum-partner?raum=…": businesses where those of a topic can meet. */
export interface Raumpartner {
  partner?: (Pick<Partner, 'id' | 'name' | 'kategorie' | 'ort'> & { km?: number | null })[]
  /** The nearest first, not by name. */
  mit_distanz: boolean
}

/** GET "/partner/naehe" and POST "/partner/entlang": a business to meet or to stop at. */
export interface Vorschlagspartner extends Punkt {
  id: string
  name: string
  ort?: string
  angebot?: string
  /** The topics whose members it suits. */
  raeume?: string[]
}
