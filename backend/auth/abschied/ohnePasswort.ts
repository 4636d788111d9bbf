import type { Mitglied } from '../../mitglied'
import type { Zustand } from '../../zustand'

/** Whether the member leaves without a password: most have none, and accounts for chatting are never asked for one. */
export const ohnePasswort = ({ kennwort }: Zustand, { id, konto }: Mitglied): boolean =>
  konto.nur_chat || !kennwort.kennwoerter[id]
