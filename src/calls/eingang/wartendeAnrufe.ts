import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import type { WartendeAnrufe, WartenderAnruf } from '../typen'

/** The calls that ring for the member, with ids in letters, as notifications name them. */
export async function wartendeAnrufe(token?: string): Promise<WartenderAnruf[]> {
  const antwort = await api<WartendeAnrufe>('/me/anrufe', 'GET', undefined, { token })
  const { anrufe } = mitLeerem(antwort, { anrufe: [] })
  return anrufe.map((anruf) => ({ ...anruf, anruf_id: String(anruf.anruf_id) }))
}
