import { abfragen } from '../daten/abfragen'
import { api } from '../daten/api'
import type { Funktionen } from '../typen'
import { tokenLesen } from './token'

const FRISCH_MS = 60_000

/** The switches belong to the account: the next one on this device must not see them. */
export const funktionenAbfrage = (token: string) => ({
  queryKey: ['funktionen', token],
  queryFn: () => api<Funktionen>('/funktionen'),
  staleTime: FRISCH_MS,
  gcTime: Number.POSITIVE_INFINITY,
})

/** The feature switches, asked for at most once a minute. Never fails: the last good ones stay. */
export async function funktionenLaden(): Promise<Funktionen> {
  const abfrage = funktionenAbfrage(await tokenLesen())
  return abfragen.fetchQuery(abfrage).catch(() => abfragen.getQueryData<Funktionen>(abfrage.queryKey) ?? {})
}
