/*
 * Three Hindi message states: opened, delivered and sent.
 */
import type { Uebersetzung } from '../de'

export const snap: Uebersetzung['snap'] = {
  z_geoeffnet: 'खोला गया',
  z_zugestellt: 'पहुँच गया',
  z_gesendet: 'भेजा गया',
}
