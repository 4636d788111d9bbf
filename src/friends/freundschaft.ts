import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import type { Freundschaftsstatus } from './typen'

/** What a member does about a friendship; each answers what the two are then. */
type Tat = (user: string) => Promise<{ status: Freundschaftsstatus }>

/** Who had asked the member already is a friend at once. */
export const anfragen: Tat = (user_id) => api('/me/freundschaften/anfrage', 'POST', { user_id })

export const annehmen: Tat = async (user) => {
  await api(pfad`/me/freundschaften/${user}/annehmen`, 'POST')
  return { status: 'freunde' }
}

export const ablehnen: Tat = async (user) => {
  await api(pfad`/me/freundschaften/${user}/ablehnen`, 'POST')
  return { status: 'keins' }
}

/** Ends a friendship, or takes a request back. */
export const loesen: Tat = async (user) => {
  await api(pfad`/me/freundschaften/${user}`, 'DELETE')
  return { status: 'keins' }
}
