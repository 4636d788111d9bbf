/*
 * Holds four short Spanish action labels: back, send, block and report.
 */
import type { Uebersetzung } from '../de'

export const ent: Uebersetzung['ent'] = {
  zurueck: 'Atrás',
  senden: 'Enviar',
  blockieren: 'Bloquear',
  melden: 'Denunciar',
}
