/*
 * Names admin roles in Russian; 'Owner' stays English and vertrieb is marked as former.
 */
import type { Uebersetzung } from '../de'

export const arolle: Uebersetzung['arolle'] = {
  owner: 'Owner',
  superadmin: 'Суперадмин',
  admin: 'Админ',
  fuehrung: 'Админ руководства',
  intern: 'Внутренний',
  vertrieb: 'Продажи (прежняя)',
}
