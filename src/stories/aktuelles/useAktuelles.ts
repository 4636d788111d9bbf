import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { statusZahlSetzen } from '@/shell/leiste/chatsZahl'
import type { StatusUebersicht } from '../typen'
import { AKTUELLES } from './gesehen'

/** What friends are up to; the tab's badge counts the same people. */
export const useAktuelles = () => useDaten<StatusUebersicht>(AKTUELLES, { laden })

async function laden(): Promise<StatusUebersicht> {
  const uebersicht = await api<StatusUebersicht>(AKTUELLES)
  await statusZahlSetzen(uebersicht.neu.length)
  return uebersicht
}
