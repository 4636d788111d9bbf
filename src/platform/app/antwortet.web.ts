const GEDULD_MS = 4000

/** Whether the server has the page: else the browser's own error page would take the app's place. */
export const antwortet = (): Promise<boolean> =>
  fetch('/', { cache: 'no-store', signal: AbortSignal.timeout(GEDULD_MS) }).then(
    ({ ok }) => ok,
    () => false,
  )
