import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { pfad } from '@/shell/daten/pfad'
import type { Signalart, Signale } from '../typen'
import type { Qualitaetsbericht } from '../verbindung/bericht'
import { ersteAntwort } from '../verbindung/ersteAntwort'
import { zustellen } from '../verbindung/zustellen'

export type Post = ReturnType<typeof postFuer>

/** What the two sides of a call tell each other by way of the back end. */
export function postFuer(id: string) {
  let offen = true

  return {
    senden: (art: Signalart, daten: object) =>
      zustellen(pfad`/me/anrufe/${id}/signal`, { art, daten: JSON.stringify(daten) }, () => offen),

    async holen(nach: number) {
      const weg = pfad`/me/anrufe/${id}/signale?nach=${nach}`
      const neues = await ersteAntwort((abbruch) => api<Signale>(weg, 'GET', undefined, { abbruch }))
      return mitLeerem(neues, { stand: {}, signale: [] })
    },

    /** The last that is said, also by a page that is closing. */
    async beenden(weg: string): Promise<void> {
      offen = false
      await api(pfad`/me/anrufe/${id}/beenden`, 'POST', { weg }, { zuletzt: true }).catch(() => undefined)
    },

    async berichten(bericht: Qualitaetsbericht): Promise<void> {
      await api(pfad`/me/anrufe/${id}/qualitaet`, 'POST', bericht).catch(() => undefined)
    },

    /** The call of several that it has become, if it has. */
    async gruppe(): Promise<string | undefined> {
      const stand = await api<{ gruppenanruf_id?: string }>(pfad`/me/anrufe/${id}/gruppe`).catch(() => null)
      return stand?.gruppenanruf_id
    },

    async dazuholen(user_ids: readonly string[], video: boolean): Promise<string> {
      const gruppe = await api<{ id: string }>(pfad`/me/anrufe/${id}/gruppe`, 'POST', { user_ids, video })
      return gruppe.id
    },
  }
}
