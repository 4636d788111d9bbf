import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { neuerName } from '@/shell/daten/neuerName'

const PAUSE_MS = 1000

/** There is no line, or the back end has trouble: a later try may do. */
export const voruebergehend = (grund: unknown): boolean =>
  grund instanceof ApiFehler && (grund.status === 0 || grund.status >= 500)

/** Brings a signal to the back end, however long there is no line: an offer that is lost would leave both waiting. */
export async function zustellen(weg: string, signal: object, nochOffen: () => boolean): Promise<void> {
  const name = neuerName()
  while (nochOffen()) {
    try {
      await api(weg, 'POST', signal, { name })
      return
    } catch (grund) {
      if (!voruebergehend(grund)) throw grund
      await new Promise((weiter) => setTimeout(weiter, PAUSE_MS))
    }
  }
}
