import type { Bewegungsart } from '../../src/map/typen'
import type { Freigabemodus } from '../../src/texts/kennungen/freigabe'

/** Somebody shows for a while where they are. */
export interface Live {
  chat: string
  von: string
  /** The sign-in that began it: only its device goes on reporting. */
  anmeldung: string
  bis: number
  lat: number
  lng: number
  genauigkeit_m: number
  /** When they were there. */
  um: number
}

/** The device that tells where a member is, by its sign-in. */
export interface Melder {
  anmeldung: string
  browser?: boolean
}

/** Whom a member shows on the map where they are. */
export interface Freigabe {
  modus: Freigabemodus
  /** Without it the share runs until the member ends it. */
  bis?: number
  auswahl: string[]
  bewegung: boolean
  /** When the member agreed to be shown; 0 without that. */
  einwilligung: number
  /** The sign-in by which the share was last saved. */
  durch?: string
  /** Where they last were, to about a kilometre, and which device says so. There is no other trace of them. */
  ort?: { lat: number; lon: number; um: number; art?: Bewegungsart; kmh?: number } & Partial<Melder>
}
