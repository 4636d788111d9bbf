/*
 * Supplies Polish delivery states in impersonal forms: opened, delivered, sent.
 */
import type { Uebersetzung } from '../de'

export const snap: Uebersetzung['snap'] = {
  z_geoeffnet: 'Otwarto',
  z_zugestellt: 'Dostarczono',
  z_gesendet: 'Wysłano',
}
