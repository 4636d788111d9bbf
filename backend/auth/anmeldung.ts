import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { aufraeumen } from './aufraeumen'
import type { Auftrag, Beitritt } from './typen'
import { zugang, zugangTeil } from './zugang'

const tabellen = {
  /** Who may make a new account. */
  fuer: wert<Beitritt>('alle', { wessen: {} }),
  /** A WhatsApp message from the person's own phone may confirm the number. */
  whatsapp: wert<boolean>(false, { wessen: {} }),
  /** By the hash of the order's id. */
  auftraege: tabelle<Auftrag>({ nummer: '', text: '', bis: 0 }, { wessen: { mitglied: 'zugang' } }),
}

/** Joining by phone. */
export const anmeldung: Teil<typeof tabellen> = {
  tabellen,
  faellig: (zustand) => aufraeumen(zustand.anmeldung.auftraege),
  entwicklung: { routen: zugang, zeigen: (c) => zugangTeil(c.get('zustand')) },
}
