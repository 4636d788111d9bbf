import type { Uebersetzung } from '../de'

export const snap: Uebersetzung['snap'] = {
  z_geoeffnet: 'Geopend',
  z_zugestellt: 'Aangekomen',
  z_gesendet: 'Verstuurd',
}
