import type { Uebersetzung } from '../de'

export const snap: Uebersetzung['snap'] = {
  z_geoeffnet: 'Opened',
  z_zugestellt: 'Delivered',
  z_gesendet: 'Sent',
}
