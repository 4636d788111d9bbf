import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { alsDatum } from '@/shell/schreibweise/zeit'
import type { Erlebnis, Erlebnisliste, Plan } from '../typen'

/** What an earlier try has left of this plan. */
export async function schonDa({ raum, titel, start }: Plan): Promise<Erlebnis | undefined> {
  const { erlebnisse = [] } = await api<Erlebnisliste>(pfad`/me/erlebnisse?raum=${raum}`)
  return erlebnisse.find(
    (eines) =>
      eines.ich === 'host' &&
      eines.titel === titel &&
      alsDatum(eines.start)?.getTime() === alsDatum(start)?.getTime(),
  )
}
