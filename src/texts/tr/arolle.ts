/*
 * Supplies Turkish names for the admin roles; "Owner" stays in English.
 */
import type { Uebersetzung } from '../de'

export const arolle: Uebersetzung['arolle'] = {
  owner: 'Owner',
  superadmin: 'Süper admin',
  admin: 'Admin',
  fuehrung: 'Yönetici admin',
  intern: 'Dahili',
  vertrieb: 'Satış (eski)',
}
