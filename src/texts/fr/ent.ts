/*
 * Holds four short French action labels: back, send, block and report.
 */
import type { Uebersetzung } from '../de'

export const ent: Uebersetzung['ent'] = {
  zurueck: 'Retour',
  senden: 'Envoyer',
  blockieren: 'Bloquer',
  melden: 'Signaler',
}
