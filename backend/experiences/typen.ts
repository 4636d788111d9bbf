import type { Erlebnis, Halt, Reichweite } from '../../src/experiences/typen'
import type { NurLesbar } from '../lager/beobachten'

type Stelle = readonly [lat: number, lon: number]

/** An event or a tour as it is kept; all times are milliseconds. */
export interface Ereignis
  extends Pick<
    Erlebnis,
    | 'titel'
    | 'text'
    | 'raum'
    | 'art'
    | 'status'
    | 'abgesagt_grund'
    | 'teilnahme'
    | 'plaetze'
    | 'kosten'
    | 'tage'
    | 'niveau'
    | 'mehrtaegig'
    | 'unterkunft'
    | 'mindestens'
  > {
  start: number
  ende: number
  /** The member who invites, empty once they have left us; without one a partner business does. */
  gastgeber?: string
  betrieb?: string
  treffpunkt: string
  /** The business at which they meet. */
  treffpunktBetrieb?: string
  /** From where its reach counts; of a place that was only named, the town. None where nobody can tell. */
  punkt?: Stelle
  /** The place itself lies there. */
  genau?: boolean
  /** Its name tells the town in which it lies. */
  imOrt?: true
  zwischenhalte?: Halt[]
  alter?: readonly [von: number, bis: number]
  kindertauglich?: boolean
  /** Who may come upon it; without one everybody in the topic. */
  reichweite?: Reichweite
  /** The chat of the members' own room to which it belongs; nobody outside finds it. */
  runde?: string
  /** Only those invited may know of it, in a room of members or without one. */
  nurGeladene?: true
  /** Also everybody of the host's region. */
  unterraum?: boolean
  /** Who finds no seat may wait for one. */
  warteliste?: boolean
  /** When it shows whether enough come; gone once that is decided. */
  frist?: number
  /** Since when it can be found. */
  seit: number
  /** Who takes part, waits or has asked to, in that order. */
  leute: Record<string, Teilnahme>
  /** By whom members were invited, also those who did not want to. */
  eingeladen: Record<string, Einladung>
  /** The invitation link of each who gives one out. */
  links: Record<string, { code: string }>
  /** Who wants to be asked whether they got home well. */
  sicher: Record<string, Heimweg>
  /** Who drives there or looks for a seat. */
  mitfahrten: Record<string, Mitfahrt>
  bewertet: Record<string, Bewertung>
  /** Who has bookmarked it, and who does not want to see it again. */
  gemerkt: Record<string, 'gemerkt' | 'weg'>
  /** What those taking part have been told by the clock. */
  gesagt?: 'bald' | 'wie_wars'
}

export type Eines = NurLesbar<Ereignis>

export interface Mitfahrt {
  art: 'biete' | 'suche'
  abfahrt: string
  plaetze: number
  kosten_betrag?: number
  /** The lines in the chat that tell of it. */
  zeilen?: number[]
}

export interface Teilnahme {
  stand: 'dabei' | 'angefragt' | 'abgelehnt' | 'warteliste'
  zeigen: boolean
  /** Since when they have parted from it, after its end: what comes later is not for them. */
  getrennt?: number
}

interface Einladung {
  von: string[]
  /** Declined, which nobody else learns. */
  nein?: true
  /** By a message alone, with which it goes. */
  karte?: true
}

export interface Heimweg {
  an: boolean
  /** Somebody the member trusts. */
  email: string
  /** When the member has named them. */
  seit?: number
  /** They get a mail when the member does not answer. */
  mail: boolean
  /** Whom the member has told of the meeting. */
  geteilt?: string[]
  /** Since when they are on their way home without the others: they have left, or it was called off meanwhile. */
  allein?: number
  gefragt?: number
  bestaetigt?: true
  gemailt?: true
}

interface Bewertung {
  sterne: number
  text: string
}
