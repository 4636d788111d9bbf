import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import type { Freundschaften } from '../typen'

/** Marks a close friend or no longer. The list goes whole, and an old one would undo what isn't on the screen yet. */
export async function engSetzen(user: string, eng: boolean): Promise<void> {
  const { freunde } = await api<Freundschaften>('/me/freundschaften')
  const enge = freunde.filter((freund) => (freund.user_id === user ? eng : freund.eng))
  await api('/me/stories/enge-freunde', 'PUT', { user_ids: enge.map(({ user_id }) => user_id) })
}

export const blockieren = (user: string) => api(pfad`/me/freundschaften/${user}/blockieren`, 'POST')

export const nichtVorschlagen = (user: string) =>
  api(pfad`/me/freundschaften/vorschlaege/${user}/ausblenden`, 'POST')
