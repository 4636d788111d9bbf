import { istAnfrage } from './istAnfrage'
import type { Nachricht, Zustellung } from './typen'
import type { LetzteNachricht } from './zeile/typen'

/** How far a message of the member's own has come. */
export const wieWeit = ({ status, gelesen }: Nachricht | LetzteNachricht): Zustellung =>
  status ?? (gelesen ? 'gelesen' : 'gesendet')

/** The same of any message; others' messages, deleted ones, those of a request and those on their way tell nothing. */
export const zustellung = ({
  id,
  von_mir,
  geloescht,
  unterwegs,
  status,
}: Nachricht): Zustellung | undefined =>
  von_mir && !geloescht && !istAnfrage(id) && !unterwegs ? status : undefined
