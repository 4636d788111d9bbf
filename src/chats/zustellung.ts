import { istAnfrage } from './istAnfrage'
import { istNeu } from './istNeu'
import type { LetzteNachricht, Nachricht, Zustellung } from './typen'

/** How far a message of the member's own has come. */
export const wieWeit = ({ status, gelesen }: Nachricht | LetzteNachricht): Zustellung =>
  status ?? (gelesen ? 'gelesen' : 'gesendet')

/** The same of any message; others' messages, deleted ones, those of a request and those not sent yet tell nothing. */
export const zustellung = ({ id, von_mir, geloescht, status }: Nachricht): Zustellung | undefined =>
  von_mir && !geloescht && !istAnfrage(id) && !istNeu(id) ? status : undefined
