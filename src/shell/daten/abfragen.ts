import { focusManager, QueryClient } from '@tanstack/react-query'
import { beiSicht } from '@/platform/sichtbar'

// Out of sight polls rest; back in sight those on the screen load at once (`useDaten`).
focusManager.setEventListener(beiSicht)

/** The records loaded in this run, each under the account's token and its path. */
export const abfragen = new QueryClient({
  defaultOptions: {
    queries: {
      retry: false,
      // A browser's guess that it is offline must not hold a call back: the call itself tells.
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      // A screen that mounts with a record at hand loads again through its focus.
      refetchOnMount: false,
    },
  },
})

const FRISCH_MS = 5000

const gefragt = new Set<string>()

/** Loads what the first screen shows while its code and the account are still on their way. */
export function vorausFragen<T>(token: string, weg: string, laden: () => Promise<T>): void {
  gefragt.add(weg)
  abfragen.prefetchQuery({ queryKey: [token, weg], queryFn: laden })
}

/** Whether a record has come just ahead of its screen, whose first look then needs no second load. */
export function kamVoraus(queryKey: readonly [token: string, weg: string | null]): boolean {
  const { dataUpdatedAt = 0 } = abfragen.getQueryState(queryKey) ?? {}
  return gefragt.delete(queryKey[1] ?? '') && Date.now() - dataUpdatedAt < FRISCH_MS
}
