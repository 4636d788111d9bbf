import type { Uebersetzung } from '../de'

export const arolle: Uebersetzung['arolle'] = {
  owner: 'Owner',
  superadmin: 'Super admin',
  admin: 'Admin',
  fuehrung: 'Leadership admin',
  intern: 'Internal',
  vertrieb: 'Sales (former)',
}
