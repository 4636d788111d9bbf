import type { Uebersetzung } from '../de'

export const snap: Uebersetzung['snap'] = {
  z_geoeffnet: 'Aperto',
  z_zugestellt: 'Consegnato',
  z_gesendet: 'Inviato',
}
