/*
 * Labels four Portuguese actions: back, send, block and report.
 */
import type { Uebersetzung } from '../de'

export const ent: Uebersetzung['ent'] = {
  zurueck: 'Voltar',
  senden: 'Enviar',
  blockieren: 'Bloquear',
  melden: 'Denunciar',
}
