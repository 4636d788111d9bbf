import { Abweisung } from '../Abweisung'
import { blockiert, chatMit } from '../chats/chat'
import { hash } from '../kennung'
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

/** Names a map that only those who were told find. */
export const karteVon = (id: string): string => `/ortskarte/${id}`

/** A live map has an address for each reader: it opens for as long as they may follow. */
export const liveKarteVon = (id: string, live: Live, wer: string): string =>
  `${karteVon(id)}?fuer=${schluesselVon(live, wer)}`

const schluesselVon = ({ geheim }: Live, wer: string): string => hash(`${geheim} ${wer}`)

/** Not once they have left the chat, or a block stands between them and whoever shows their place. */
export const darfFolgen = (zustand: Zustand, live: Live, schluessel?: string): boolean =>
  chatMit(zustand, live.chat)?.leute.some(
    (wer) => schluesselVon(live, wer) === schluessel && !blockiert(zustand, live.von, wer),
  ) === true
