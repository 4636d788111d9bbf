import type { Freundschaften } from '@/friends/typen'
import type { Communityliste } from '@/rooms/typen'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useDaten } from '@/shell/daten/useDaten'
import type { Snapliste } from '../typen'
import type { Empfaengerliste } from './empfaenger'

/** To whom the camera can send. */
export const useEmpfaenger = () => useDaten('/me/snaps/empfaenger mit Gruppen', { laden })

/** Friends and groups come apart, and neither waits in vain for the other. */
async function laden(): Promise<Empfaengerliste> {
  const [liste, gruppen] = await Promise.all([
    api<Snapliste>('/me/snaps/empfaenger').catch(nurFreunde),
    api<Communityliste>('/me/communitys').then(
      (antwort) => antwort.gruppen ?? [],
      () => [],
    ),
  ])
  return { ...mitLeerem(liste, { freunde: [], beste: [], zuletzt: [] }), gruppen }
}

async function nurFreunde(): Promise<Snapliste> {
  const { freunde } = await api<Freundschaften>('/me/freundschaften')
  return { freunde: freunde.map(({ user_id, name, foto }) => ({ user_id, name, foto })) }
}
