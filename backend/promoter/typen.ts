import type { Nutzung } from '../../src/promoter/typen'

/** What a member is to the programme, from the first word of it to the end of the contract. */
export interface Promoterrolle {
  /** "gewollt": the member said so on joining, and has yet to apply. */
  stand: 'gewollt' | 'beantragt' | 'abgelehnt' | 'aktiv' | 'pausiert' | 'ruhend' | 'gesperrt' | 'beendet'
  seit: number
  /** When the member accepted the contract. */
  vertrag?: number
  /** Since when they have been a promoter, or were: what they earned is paid whatever comes later. */
  promoterSeit?: number
  /** Where what they earn goes. */
  auszahlung?: Auszahlung
}

export interface Auszahlung {
  name: string
  strasse: string
  ort: string
  iban: string
}

export interface Einstieg {
  /** When the member first saw the welcome. */
  gesehen?: number
  /** What they want to use the app for; until they say so, the welcome is due again from then on. */
  wahl?: Nutzung
  wieder?: number
  /** What they said of a step that the account itself doesn't show. */
  schritte: Record<string, 'erledigt' | 'spaeter'>
}
