/** On the page's own address: for another a browser asks leave before each call. */
export const backendFinden = (): string => `${window.location.origin}/api`

/** In development the back end serves its pages too, one port above the app. */
export function websiteFinden(): string {
  const { protocol, hostname, port } = window.location
  return `${protocol}//${hostname}:${Number(port || 80) + 1}`
}

export function fensterFaerben(grund: string, hell: boolean): void {
  document.body.style.background = grund
  // The browser draws its scroll bars to match.
  document.documentElement.style.colorScheme = hell ? 'light' : 'dark'
}

/** Tells when another window of this browser has changed or removed a stored setting, until the answer is called. */
export function anderswoGeaendert(schluessel: string, melden: () => void): () => void {
  const hoeren = ({ key }: StorageEvent) => {
    // Without a key the whole store was emptied.
    if (key === schluessel || key === null) melden()
  }
  window.addEventListener('storage', hoeren)
  return () => window.removeEventListener('storage', hoeren)
}
