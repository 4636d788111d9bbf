import type { Betriebskategorie, Betriebsstufe } from '../../../src/texts/kennungen/betriebe'
import type { Sprache } from '../../../src/texts/sprachen'
import type { Kennwort } from '../../auth/kennwort/typen'

/** The way into the portal, for all businesses of an address. */
export interface Zugang extends Kennwort {
  /** That of the browser which was signed in last: the portal and all mails speak it. */
  sprache: Sprache
}

/** A sign-in to the portal. */
export interface Portalsitzung {
  /** The address of the access. */
  email: string
  bis: number
  /** The member who came by their link, and the sign-in of theirs that it was opened with. */
  mitglied: string
  anmeldung: string
}

/** Goes by mail, and lets its reader set the password of the access. */
export interface Portallink {
  an: string
  bis: number
  /** The application that is confirmed by it. */
  bewerbung?: string
}

/** A business that would like to be a partner. */
export interface Bewerbung {
  /** The promoter who has won it; empty for one that came by itself. */
  geworben: string
  name: string
  kategorie: Betriebskategorie
  ort: string
  punkt: readonly [lat: number, lon: number]
  email: string
  stufe: Extract<Betriebsstufe, 'angemeldet' | 'in_pruefung' | 'aktiv' | 'abgesagt'>
  seit: number
}
