import type { Uebersetzung } from '../de'

export const arolle: Uebersetzung['arolle'] = {
  owner: 'Owner',
  superadmin: 'Superadmin',
  admin: 'Admin',
  fuehrung: 'Leidinggevende admin',
  intern: 'Intern',
  vertrieb: 'Verkoop (oud)',
}
