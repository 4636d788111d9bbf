import type { Aktion, Leistung, Partner, PartnerAnfrage, PartnerBuchung } from '../../src/partner/typen'

/** Open on these weekdays, from 0 for Sunday, by the clock on its wall; until "02:00" is until the next morning. */
export interface Oeffnung {
  tage: readonly number[]
  von: string
  bis: string
}

/** An offer; with `plaetze` members book it by the slot. */
export interface Angebot extends Leistung {
  plaetze?: number
  minuten?: number
}

export interface Betrieb
  extends Pick<
    Partner,
    | 'name'
    | 'kategorie'
    | 'ort'
    | 'beschreibung'
    | 'angebot'
    | 'vorteil'
    | 'oeffnungszeiten'
    | 'website'
    | 'links'
    | 'buchen_url'
  > {
  hauptsparte: string
  punkt: readonly [lat: number, lon: number]
  zone: string
  zeiten: Oeffnung[]
  leistungen: Angebot[]
  aktionen: Aktion[]
  angebot_bis?: string
  /** How many pictures there are of it. */
  fotos: number
  film?: boolean
  /** Beside what members say, which stands in `stimmen`. */
  sterne: { summe: number; anzahl: number }
  /** The slots that it has called off. */
  abgesagt: Record<string, true>
  /** What its QR code holds: whoever has it can check in. */
  token: string
  email: string
  /** The room that it invites its guests to, and who does not want to be asked again. */
  raum?: string
  ohneRaum: Record<string, true>
  /** How often its card came up, and its page was opened. */
  gezeigt: number
  angesehen: number
}

interface Vorgang {
  von: string
  betrieb: string
  personen: number
  nachricht: string
  erlebnis?: string
  /** The business's own words. */
  antwort?: string
  seit: number
}

export interface Buchung extends Vorgang, Pick<PartnerBuchung, 'start_lokal' | 'status' | 'erschienen'> {
  slot: string
  start: number
  /** Nobody has answered it in time; whoever came all the same was there. */
  verfallen?: true
}

export interface Anfrage extends Vorgang, Pick<PartnerAnfrage, 'datum' | 'status' | 'leistung'> {
  /** "19:00", or empty. */
  zeit: string
  vorschlag?: { datum: string; zeit: string }
}

/** A check-in. Where the member was then is kept nowhere. */
export interface Besuch {
  von: string
  betrieb: string
  wann: number
  /** The day there, "2024-03-05". */
  tag: string
  /** The business may read the first name; else it gets the initial. */
  name: boolean
  erlebnis?: string
  sterne?: number
  text?: string
}
