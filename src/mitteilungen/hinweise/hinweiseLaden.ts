import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import type { ServerHinweis } from '../typen'

/** Two popups ask at the same moment. */
const GLEICH_MS = 2000

/** What the service has to tell this account; nothing where that can't be learned. */
export async function hinweiseLaden(token: string): Promise<readonly ServerHinweis[]> {
  const weg = '/me/hinweise'
  const stand = await abfragen
    .fetchQuery({
      queryKey: [token, weg],
      queryFn: () => api<{ hinweise?: ServerHinweis[] }>(weg, 'GET', undefined, { token }),
      staleTime: GLEICH_MS,
    })
    .catch(() => undefined)
  return stand?.hinweise ?? []
}
