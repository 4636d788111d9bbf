/*
 * Supplies three French message states: opened, delivered and sent.
 */
import type { Uebersetzung } from '../de'

export const snap: Uebersetzung['snap'] = {
  z_geoeffnet: 'Ouvert',
  z_zugestellt: 'Distribué',
  z_gesendet: 'Envoyé',
}
