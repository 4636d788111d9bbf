import { Abweisung } from '../Abweisung'
import { blockiert, chatMit } from '../chats/chat'
import { hash, neueId } from '../kennung'
import { zahl } from '../lesen'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import type { Live } from './typen'

/** Where a device says that it is. */
export function punktLesen({ lat, lng }: { lat?: unknown; lng?: unknown }): { lat: number; lng: number } {
  const punkt = { lat: zahl(lat), lng: zahl(lng) }
  if (lat !== undefined && lng !== undefined && Math.abs(punkt.lat) <= 90 && Math.abs(punkt.lng) <= 180) {
    return punkt
  }
  throw new Abweisung(400, t('abw.punkt', 'Diesen Ort können wir nicht lesen.'))
}

/** Each reader has an address of their own to a map: it opens for as long as they find the place in the chat. */
export const karteVon = (id: string, geheim: string, wer: string): string =>
  `/ortskarte/${id}?fuer=${schluesselVon(geheim, wer)}`

export const schluesselVon = (geheim: string, wer: string): string => hash(`${geheim} ${wer}`)

/** The secret of a place that was sent, which no reader knows. */
export function geheimVon({ map }: Zustand, id: string): string {
  map.geheim ||= neueId() + neueId()
  return `${map.geheim} ${id}`
}

/** Not once they have left the chat, or a block stands between them and whoever shows their place. */
export const darfFolgen = (zustand: Zustand, live: Live, schluessel?: string): boolean =>
  chatMit(zustand, live.chat)?.leute.some(
    (wer) => schluesselVon(live.geheim, wer) === schluessel && !blockiert(zustand, live.von, wer),
  ) === true
