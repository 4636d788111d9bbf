/** What the viewer is to an experience; empty without a relation. */
export type Beteiligung = '' | 'host' | 'dabei' | 'eingeladen' | 'angefragt' | 'abgelehnt' | 'warteliste'

/** GET "/me/erlebnisse": an event or a tour that members join, as the viewer sees it. */
export interface Erlebnis {
  id: string
  titel: string
  text: string
  raum: string
  /** "tour", "treffen", "dating_treffen" or "velun_treffen". */
  art: string
  start: string
  ende?: string
  status: 'offen' | 'abgesagt'
  vorbei: boolean
  gastgeber: string
  /** A seat at once, or a question to the host. */
  teilnahme: 'sofort' | 'anfrage'
  plaetze: number
  belegt: number
  treffpunkt: { name: string; partner_id?: string }
  /** Of a partner business. */
  partner_event?: Partnerevent
  kosten?: Kosten
  ich: Beteiligung
  ich_zeige: boolean
  gemerkt: boolean
  einladen?: { freunde: boolean; link: boolean }
  reservieren?: { partner_id: string; name: string }[]
  kindertauglich: boolean
  neu: boolean
  distanz_km: number | null
  /** It suits what the member feels like today. */
  lust_passt: boolean
}

export interface Partnerevent {
  name: string
  ort?: string
  vorteil?: string
  reservierbar?: boolean
}

export interface Kosten {
  betrag: number | null
  waehrung?: string
  text?: string
}
