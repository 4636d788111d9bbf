/*
 * Supplies three Russian delivery states: opened, delivered and sent.
 */
import type { Uebersetzung } from '../de'

export const snap: Uebersetzung['snap'] = {
  z_geoeffnet: 'Открыто',
  z_zugestellt: 'Доставлено',
  z_gesendet: 'Отправлено',
}
