/** What the address hands over. The start imports this before the router, which takes the address as it finds it. */
export const mitgebracht = typeof window === 'undefined' ? undefined : ausAdresse()

/** In a browser something comes with the start or not at all. */
export const KANN_KOMMEN: boolean = mitgebracht !== undefined

function ausAdresse(): URLSearchParams | undefined {
  const { pathname, search } = window.location
  if (pathname !== '/teilen' || !/[?&](text|url|bild)=/.test(search)) return undefined
  // A reload must not bring it again.
  window.history.replaceState(null, '', pathname)
  return new URLSearchParams(search)
}
