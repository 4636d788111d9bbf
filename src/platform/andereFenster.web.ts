/** Tells when another window of this browser has changed or removed a stored setting, until the answer is called. */
export function anderswoGeaendert(schluessel: string, melden: () => void): () => void {
  const hoeren = ({ key }: StorageEvent) => {
    // Without a key the whole store was emptied.
    if (key === schluessel || key === null) melden()
  }
  window.addEventListener('storage', hoeren)
  return () => window.removeEventListener('storage', hoeren)
}
