import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import type { Freund } from '../typen'

/** Close friends go as a whole list: the others, and this one if they were none yet. */
export function engeNach(freunde: readonly Pick<Freund, 'user_id' | 'eng'>[], user: string): string[] {
  return freunde.filter(({ user_id, eng }) => (user_id === user ? !eng : eng)).map(({ user_id }) => user_id)
}

export const engSetzen = (freunde: readonly Freund[], user: string) =>
  api('/me/stories/enge-freunde', 'PUT', { user_ids: engeNach(freunde, user) })

export const blockieren = (user: string) => api(pfad`/me/freundschaften/${user}/blockieren`, 'POST')

export const ausblenden = (user: string) =>
  api(pfad`/me/freundschaften/vorschlaege/${user}/ausblenden`, 'POST')
