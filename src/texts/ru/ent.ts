/*
 * Supplies four Russian action labels: back, send, block and report.
 */
import type { Uebersetzung } from '../de'

export const ent: Uebersetzung['ent'] = {
  zurueck: 'Назад',
  senden: 'Отправить',
  blockieren: 'Заблокировать',
  melden: 'Пожаловаться',
}
