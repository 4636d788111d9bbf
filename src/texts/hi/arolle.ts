/*
 * Hindi names for the admin roles; the owner role keeps its English word.
 */
import type { Uebersetzung } from '../de'

export const arolle: Uebersetzung['arolle'] = {
  owner: 'Owner',
  superadmin: 'सुपर एडमिन',
  admin: 'एडमिन',
  fuehrung: 'नेतृत्व एडमिन',
  intern: 'आंतरिक',
  vertrieb: 'बिक्री (पुराना)',
}
