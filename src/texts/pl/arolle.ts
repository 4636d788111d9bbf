import type { Uebersetzung } from '../de'

export const arolle: Uebersetzung['arolle'] = {
  owner: 'Owner',
  superadmin: 'Super admin',
  admin: 'Admin',
  fuehrung: 'Admin kierownictwa',
  intern: 'Wewnętrzny',
  vertrieb: 'Sprzedaż (dawna)',
}
