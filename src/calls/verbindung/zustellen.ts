import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { neuerName } from '@/shell/daten/neuerName'

const PAUSE_MS = 1000

/** Brings a signal to the back end, however long there is no line: an offer that is lost would leave both waiting. */
export async function zustellen(weg: string, signal: object, nochOffen: () => boolean): Promise<void> {
  const name = neuerName()
  while (nochOffen()) {
    try {
      await api(weg, 'POST', signal, { name })
      return
    } catch (grund) {
      const voruebergehend = grund instanceof ApiFehler && (grund.status === 0 || grund.status >= 500)
      if (!voruebergehend) throw grund
      await new Promise((weiter) => setTimeout(weiter, PAUSE_MS))
    }
  }
}
