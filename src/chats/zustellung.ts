import type { Nachricht, Zustellung } from './typen'

/** How far the member's own message has come; others' messages, deleted ones and those of a request tell nothing. */
export function zustellung({ id, von_mir, geloescht, status, gelesen }: Nachricht): Zustellung | undefined {
  if (!von_mir || geloescht || typeof id === 'string') return undefined
  return status ?? (gelesen ? 'gelesen' : 'gesendet')
}
