/*
 * Supplies four Turkish action labels: back, send, block and report.
 */
import type { Uebersetzung } from '../de'

export const ent: Uebersetzung['ent'] = {
  zurueck: 'Geri',
  senden: 'Gönder',
  blockieren: 'Engelle',
  melden: 'Şikâyet et',
}
