import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'

/** Where a medium lies for players and downloads, which send no sign-in: for some minutes only. */
export async function mediumLink(id: string): Promise<string> {
  const { url } = await api<{ url: string }>(pfad`/me/chatmedien/${id}/link`)
  return url
}
