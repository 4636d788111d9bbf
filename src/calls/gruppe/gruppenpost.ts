import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { pfad } from '@/shell/daten/pfad'
import type { GruppenanrufDrin, Gruppensignale, Signalart, Teilnehmer } from '../typen'
import type { Qualitaetsbericht } from '../verbindung/bericht'
import { ersteAntwort } from '../verbindung/ersteAntwort'
import { beginnen, zustellen } from '../verbindung/zustellen'

export type Gruppenpost = ReturnType<typeof gruppenpostFuer>

/** What those in a call of several tell each other by way of the back end. */
export function gruppenpostFuer(id: string) {
  let offen = true

  return {
    beitreten: () => beginnen<GruppenanrufDrin>(pfad`/me/gruppenanrufe/${id}/beitreten`, undefined, true),

    /** To one of them, for as long as they stay. */
    senden:
      ({ user_id: an, kennung: an_kennung }: Teilnehmer, nochDa: () => boolean) =>
      (art: Signalart, daten: object) =>
        zustellen(
          pfad`/me/gruppenanrufe/${id}/signal`,
          { an, an_kennung, art, daten: JSON.stringify(daten) },
          () => offen && nochDa(),
        ),

    async holen(nach: number) {
      const weg = pfad`/me/gruppenanrufe/${id}/signale?nach=${nach}`
      const neues = await ersteAntwort((abbruch) => api<Gruppensignale>(weg, 'GET', undefined, { abbruch }))
      return mitLeerem(neues, { signale: [] })
    },

    /** The last that is said, also by a page that is closing. */
    async verlassen(kennung: string): Promise<void> {
      offen = false
      const weg = pfad`/me/gruppenanrufe/${id}/verlassen`
      await api(weg, 'POST', { kennung }, { zuletzt: true }).catch(() => undefined)
    },

    async berichten(bericht: Qualitaetsbericht): Promise<void> {
      await api(pfad`/me/gruppenanrufe/${id}/qualitaet`, 'POST', bericht).catch(() => undefined)
    },
  }
}
