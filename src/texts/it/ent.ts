/*
 * Four short Italian action labels: back, send, block and report.
 */
import type { Uebersetzung } from '../de'

export const ent: Uebersetzung['ent'] = {
  zurueck: 'Indietro',
  senden: 'Invia',
  blockieren: 'Blocca',
  melden: 'Segnala',
}
