import type { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import type { TeilbareErlebnisse } from '../typen'

/** The member's own outings, as far as they matter here. */
interface Meine {
  erlebnisse?: {
    id: string | number
    titel?: string
    start?: string
    status?: string
    vorbei?: boolean
    treffpunkt?: { name?: string } | null
  }[]
}

/** What can be shared in a chat; where the back end doesn't know that, all of the member's that are to come. */
export const teilbare = (weg: string): Promise<TeilbareErlebnisse> =>
  api<TeilbareErlebnisse>(weg).catch(async (fehler: ApiFehler) => {
    if (fehler.status !== 404) throw fehler
    const { erlebnisse = [] } = (await api<Meine | null>('/me/erlebnisse')) ?? {}
    return {
      erlebnisse: erlebnisse
        .filter(({ status, vorbei }) => status === 'offen' && !vorbei)
        .map(({ id, titel, start, treffpunkt }) => ({
          art: 'erlebnis',
          id: String(id),
          titel,
          start,
          ort: treffpunkt?.name,
        })),
    }
  })
