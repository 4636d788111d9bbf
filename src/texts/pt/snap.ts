/*
 * Supplies Portuguese delivery states, feminine to agree with 'mensagem'.
 */
import type { Uebersetzung } from '../de'

export const snap: Uebersetzung['snap'] = {
  z_geoeffnet: 'Aberta',
  z_zugestellt: 'Entregue',
  z_gesendet: 'Enviada',
}
