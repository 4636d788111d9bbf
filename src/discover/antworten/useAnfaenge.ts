import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'

/** First sentences for this person, once they are wanted. */
export function useAnfaenge(user: string, an: boolean) {
  const weg = pfad`/profile/${user}/doppelherz-vorschlaege`
  return useDaten<{ vorschlaege?: string[] }>(an ? weg : null, { laden: () => api(weg, 'POST') })
}
