/*
 * Names three Spanish delivery states: opened, delivered and sent.
 */
import type { Uebersetzung } from '../de'

export const snap: Uebersetzung['snap'] = {
  z_geoeffnet: 'Abierto',
  z_zugestellt: 'Entregado',
  z_gesendet: 'Enviado',
}
