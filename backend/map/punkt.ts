import { Abweisung } from '../Abweisung'
import { zahl } from '../lesen'
import { t } from '../texte'

/** Where a device says that it is. */
export function punktLesen({ lat, lng }: { lat?: unknown; lng?: unknown }): { lat: number; lng: number } {
  const punkt = { lat: zahl(lat), lng: zahl(lng) }
  if (lat !== undefined && lng !== undefined && Math.abs(punkt.lat) <= 90 && Math.abs(punkt.lng) <= 180) {
    return punkt
  }
  throw new Abweisung(400, t('abw.punkt', 'Diesen Ort können wir nicht lesen.'))
}

/** Names a map that only those who were told find. */
export const karteVon = (id: string): string => `/ortskarte/${id}`
