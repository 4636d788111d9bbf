import type { PartnerAnfrage, PartnerBuchung } from '@/partner/typen'

/** What the viewer is to an experience; empty without a relation. */
export type Beteiligung = '' | 'host' | 'dabei' | 'eingeladen' | 'angefragt' | 'abgelehnt' | 'warteliste'

export const ARTEN = ['tour', 'treffen', 'dating_treffen'] as const

/** The kinds that members make; the service alone makes a "velun_treffen". */
export type Art = (typeof ARTEN)[number]

/** GET "/me/erlebnisse". */
export interface Erlebnisliste {
  erlebnisse?: Erlebnis[]
}

/** GET "/me/erlebnisse/{id}": an event or a tour that members join, as the viewer sees it. */
export interface Erlebnis extends Partial<Werkzeugstand> {
  id: string
  titel: string
  text?: string
  raum: string
  art: Art | 'velun_treffen'
  start: string
  ende?: string
  /** Days of a longer trip. */
  tage?: number
  status: 'offen' | 'abgesagt'
  /** Too few had said yes by the deadline. */
  abgesagt_grund?: 'mindestzahl'
  vorbei: boolean
  gastgeber: string
  /** A seat at once, or a question to the host. */
  teilnahme: 'sofort' | 'anfrage'
  plaetze: number
  belegt: number
  alter_von: number
  alter_bis: number
  treffpunkt: Platz
  zwischenhalte?: Halt[]
  /** Of a tour that has anything to be seen on a map. */
  route?: Tourweg
  /** Of a partner business. */
  partner_event?: Partnerevent | null
  kosten?: Kosten
  /** In a topic that only its members know of. */
  geschuetzt: boolean
  /** It belongs to a room that a member has opened. */
  kunden_raum?: boolean
  /** Nobody but those it is meant for can open it, whoever gives them its link. */
  privat?: boolean
  /** The viewer may open the chat of those who take part. */
  chat: boolean
  /** The website has it as a calendar entry. */
  kalender: boolean
  sicherheit?: string[]
  ich: Beteiligung
  ich_zeige: boolean
  /** The stars that the viewer has given it. */
  bewertet?: number
  gemerkt: boolean
  einladung?: { von: string; gastgeber: boolean }
  einladen?: { freunde: boolean; link: boolean }
  /** Those taking part who let the others read their name. */
  gezeigt?: string[]
  /** For the host alone. */
  teilnehmer?: Teilnehmer[]
  /** Where those who take part can reserve, and what they have. */
  reservieren?: Reservierbar[]
  buchungen?: PartnerBuchung[]
  anfragen?: PartnerAnfrage[]
  kindertauglich: boolean
  neu: boolean
  distanz_km: number | null
  /** It suits what the member feels like today. */
  lust_passt: boolean
}

export interface Reservierbar {
  partner_id: string
  name: string
  /** It has slots to book. */
  kalender: boolean
  /** Leads to its own booking system. */
  buchungslink?: string
  /** It can be asked for a group. */
  anfrage: boolean
}

/** Without a position where somebody has only written its name. */
export interface Platz {
  name: string
  lat?: number | null
  lon?: number | null
  partner_id?: string | null
}

export interface Halt extends Platz {
  nr: number
  typ: string
  etappe: number
}

export interface Tourweg {
  /** All its places are known: businesses along it can be looked up. */
  voll: boolean
  modus?: 'strasse' | 'velo' | 'wandern'
  km?: number
  dauer_min?: number
  aufstieg_m?: number
  /** The line only joins the places. */
  luftlinie: boolean
  etappen?: { nr: number; km: number; nacht?: string }[]
}

export interface Teilnehmer {
  user_id: string
  name: string
  alter: number
  status: 'angefragt' | 'dabei'
}

interface Partnerevent {
  name: string
  ort?: string
  vorteil?: string
  inbegriffen?: string
  wichtig?: string
  reservierbar?: boolean
}

export interface Kosten {
  betrag?: number | null
  waehrung?: string
  text?: string
}

export const NIVEAUS = ['anfaenger', 'mittel', 'fortgeschritten', 'alle'] as const

export type Niveau = (typeof NIVEAUS)[number]

/** What carries an experience beyond its time and place. */
interface Werkzeugstand {
  werkzeuge: { an: boolean; sicherheit: boolean }
  niveau: Niveau
  mehrtaegig: boolean
  unterkunft: string
  mindestens: number
  mindest_frist: string
  mindest_erreicht: boolean
  warteliste_an: boolean
  /** `n` is for the host, `platz` for who waits. */
  warteliste: { an: boolean; n?: number; platz?: number }
  sicher: Sicher
  mitfahrt: Fahrt[]
  /** The member may add a ride. */
  mitfahrt_moeglich: boolean
}

/** Somebody drives there, or looks for a seat. */
export interface Fahrt {
  art: 'biete' | 'suche'
  /** As the others know them: maybe an alias, which may also come as a key of its text. */
  name: string
  anon_key?: string
  abfahrt: string
  plaetze: number
  kosten_betrag?: number | null
  waehrung?: string
  /** It is the member's own. */
  ich: boolean
}

/** How a member lets somebody they trust look after them. */
export interface Sicher {
  teilen: boolean
  /** They are asked whether they have got home. */
  checkin: boolean
  bestaetigt: boolean
  checkin_moeglich: boolean
  vertrauensperson: boolean
  /** The address that the member gave last. */
  meine_vertrauensperson?: string
  /** They have not answered, and whom they trust knows. */
  gemailt?: boolean
}

/** POST "/me/erlebnisse". */
export interface Plan {
  raum: string
  art: Art
  titel: string
  text: string
  start: string
  ende: string
  treffpunkt_name: string
  treffpunkt_lat: number | null
  treffpunkt_lon: number | null
  treffpunkt_partner_id: string | null
  oeffentlicher_ort: boolean
  zwischenhalte: Platz[]
  plaetze: number
  alter_von: number
  alter_bis: number
  teilnahme: 'sofort' | 'anfrage'
  /** The number of the member's own room that it is for. */
  kunden_raum?: string
}

export type Reichweite =
  { art: 'umkreis'; km: number } | { art: 'laender'; laender: string[] } | { art: 'international' }

/** What the planner tools add to a `Plan`; each only where it was chosen. */
export interface Werkzeugfelder {
  mehrtaegig?: true
  unterkunft?: string
  niveau?: Niveau
  kosten_betrag?: number | null
  kosten_waehrung?: string
  kosten_text?: string
  mindestens?: number
  mindest_frist_stunden?: number
  warteliste?: true
  kindertauglich?: true
  reichweite?: Reichweite
  unterraum_region?: true
}

/** GET "/me/erlebnisse/{id}/einladbar". */
export interface Einladbare {
  frei_plaetze: number
  freunde?: { user_id: string; name: string; status: string }[]
}

/** POST "/me/routen": the way between some places. */
export interface Route {
  geometrie?: (readonly [lat: number, lon: number])[]
  /** It only joins the places. */
  luftlinie: boolean
  hinweis?: 'anbieter_fehler'
}
