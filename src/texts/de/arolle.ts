import type { Teamrolle } from '../kennungen/teamrollen'

export const arolle = {
  owner: 'Owner',
  superadmin: 'Super-Admin',
  admin: 'Admin',
  fuehrung: 'Führungs-Admin',
  intern: 'Intern',
  vertrieb: 'Vertrieb (alt)',
} satisfies Record<Teamrolle, string>
