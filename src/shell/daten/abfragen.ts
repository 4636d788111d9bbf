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
