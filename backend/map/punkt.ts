import { Abweisung } from '../Abweisung'
import { hash, neueId } from '../kennung'
import { zahl } from '../lesen'
import { t } from '../texte'
import type { Zustand } from '../zustand'

/** Where a device says that it is. */
export function punktLesen({ lat, lng }: { lat?: unknown; lng?: unknown }): { lat: number; lng: number } {
  const punkt = { lat: zahl(lat), lng: zahl(lng) }
  if (lat !== undefined && lng !== undefined && Math.abs(punkt.lat) <= 90 && Math.abs(punkt.lng) <= 180) {
    return punkt
  }
  throw new Abweisung(400, t('abw.punkt', 'Diesen Ort können wir nicht lesen.'))
}

/** Each reader has an address of their own to a map: it opens for as long as they find the place in the chat. */
export function karteVon(zustand: Zustand, id: string, wer: string): string {
  zustand.map.leser[wer] ??= neueId() + neueId()
  return `/ortskarte/${id}?fuer=${schluesselVon(zustand, id, wer)}`
}

const schluesselVon = ({ map }: Zustand, id: string, wer: string): string | undefined =>
  map.leser[wer] && hash(`${map.leser[wer]} ${id}`)

/** The one of these people whose key to a map it is. */
export const leserVon = (zustand: Zustand, id: string, leute: readonly string[] = [], schluessel = '') =>
  leute.find((wer) => schluesselVon(zustand, id, wer) === schluessel)
