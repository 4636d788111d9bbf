import type { ChatLive } from '@/map/typen'
import type { Stelle } from '@/platform/standort/stelle'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { tokenLesen } from '@/shell/konto/token'
import { alsDatum } from '@/shell/schreibweise/zeit'

/** A place less sure than this says nothing, in metres. */
const GENAU_M = 1000

export const laeuftNoch = ({ bis }: ChatLive): boolean => (alsDatum(bis)?.getTime() ?? 0) > Date.now()

/** The shares that this device reports for; undefined while nobody can tell. A sign-in that is over has none. */
export async function laufendeLaden(): Promise<ChatLive[] | undefined> {
  if (!(await tokenLesen())) return []
  try {
    const { live = [] } = await api<{ live?: ChatLive[] }>('/me/chat-live')
    return live
  } catch (fehler) {
    return fehler instanceof ApiFehler && [401, 403].includes(fehler.status) ? [] : undefined
  }
}

/** Tells each share where the device is; answers with those that still run. */
export async function stelleMelden(live: readonly ChatLive[], stelle: Stelle): Promise<ChatLive[]> {
  const { lat, lng, genauigkeit } = stelle
  if (genauigkeit === undefined || genauigkeit > GENAU_M) return [...live]
  const weiter: ChatLive[] = []
  for (const eine of live) {
    const vorbei = await api(pfad`/me/chat-live/${eine.id}/standort`, 'POST', {
      lat,
      lng,
      genauigkeit_m: Math.round(genauigkeit),
      geraet: 'app',
    }).then(
      () => false,
      // A failure on the way is made up for by the next report.
      (fehler) => fehler instanceof ApiFehler && [404, 410].includes(fehler.status),
    )
    if (!vorbei) weiter.push(eine)
  }
  return weiter
}
