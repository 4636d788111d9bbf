import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { neuerName } from '@/shell/daten/neuerName'
import { kennt } from '@/shell/daten/senden/kenntnis'
import { ersteAntwort } from './ersteAntwort'

const PAUSE_MS = 1000

/** There is no line, or the back end has trouble: a later try may do. */
export const voruebergehend = (grund: unknown): boolean =>
  grund instanceof ApiFehler && (grund.status === 0 || grund.status >= 500)

/**
 * Brings to the back end what a call depends on, such as an offer, without which both would wait: also past lost replies,
 * for as long as `nochOffen` says.
 */
export async function zustellen<T>(
  weg: string,
  was: object | undefined,
  nochOffen: () => boolean,
): Promise<T | undefined> {
  const name = neuerName()
  const senden = (abbruch?: AbortSignal) => api<T>(weg, 'POST', was, { name, abbruch })
  while (nochOffen()) {
    try {
      // Only where a name counts once may the same go out twice at a time.
      return await (kennt('X-Velun-Vorgang') ? ersteAntwort(senden) : senden())
    } catch (grund) {
      if (!voruebergehend(grund)) throw grund
      await new Promise((weiter) => setTimeout(weiter, PAUSE_MS))
    }
  }
  return undefined
}
