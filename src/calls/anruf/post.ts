import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { neuerName } from '@/shell/daten/neuerName'
import { pfad } from '@/shell/daten/pfad'
import type { Signalart, Signale } from '../typen'
import type { Qualitaetsbericht } from '../verbindung/bericht'

const PAUSE_MS = 1000

export type Post = ReturnType<typeof postFuer>

/** What the two sides of a call tell each other by way of the back end. */
export function postFuer(id: string) {
  let offen = true

  /** Without a line it tries again until there is one: an offer that is lost would leave both waiting. */
  async function senden(art: Signalart, daten: object): Promise<void> {
    const name = neuerName()
    const signal = { art, daten: JSON.stringify(daten) }
    while (offen) {
      try {
        await api(pfad`/me/anrufe/${id}/signal`, 'POST', signal, { name })
        return
      } catch (grund) {
        const voruebergehend = grund instanceof ApiFehler && (grund.status === 0 || grund.status >= 500)
        if (!voruebergehend) throw grund
        await new Promise((weiter) => setTimeout(weiter, PAUSE_MS))
      }
    }
  }

  return {
    senden,
    holen: (nach: number) => api<Signale>(pfad`/me/anrufe/${id}/signale?nach=${nach}`),

    /** The last that is said, also by a page that is closing. */
    async beenden(weg: string): Promise<void> {
      offen = false
      await api(pfad`/me/anrufe/${id}/beenden`, 'POST', { weg }, { zuletzt: true }).catch(() => undefined)
    },

    async berichten(bericht: Qualitaetsbericht): Promise<void> {
      await api(pfad`/me/anrufe/${id}/qualitaet`, 'POST', bericht).catch(() => undefined)
    },
  }
}
