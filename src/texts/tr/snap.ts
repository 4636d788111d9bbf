/*
 * Supplies three Turkish delivery states: opened, delivered and sent.
 */
import type { Uebersetzung } from '../de'

export const snap: Uebersetzung['snap'] = {
  z_geoeffnet: 'Açıldı',
  z_zugestellt: 'Ulaştı',
  z_gesendet: 'Gönderildi',
}
