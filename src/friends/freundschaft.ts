import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import type { Freundschaftsstatus } from './typen'

/** What a member does about a friendship; each call answers what the two are then. */
type Tat = (user: string) => Promise<{ status: Freundschaftsstatus }>

export const anfragen: Tat = (user_id) => api('/me/freundschaften/anfrage', 'POST', { user_id })
export const annehmen: Tat = (user) => api(pfad`/me/freundschaften/${user}/annehmen`, 'POST')
export const ablehnen: Tat = (user) => api(pfad`/me/freundschaften/${user}/ablehnen`, 'POST')
/** Ends a friendship, or takes a request back. */
export const loesen: Tat = (user) => api(pfad`/me/freundschaften/${user}`, 'DELETE')
