/*
 * Names admin roles in Portuguese; 'Owner' stays English and vertrieb is marked as former.
 */
import type { Uebersetzung } from '../de'

export const arolle: Uebersetzung['arolle'] = {
  owner: 'Owner',
  superadmin: 'Superadmin',
  admin: 'Admin',
  fuehrung: 'Admin de direção',
  intern: 'Interno',
  vertrieb: 'Vendas (antigo)',
}
