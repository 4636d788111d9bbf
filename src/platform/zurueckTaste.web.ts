/** A browser's back button stays its own: Escape ends what a phone's back key would end. */
export function zurueckTaste(tun: () => void): () => void {
  const hoeren = ({ key }: KeyboardEvent) => key === 'Escape' && tun()
  // Dialogs listen to the same key on the document, and keep it from coming here.
  window.addEventListener('keyup', hoeren)
  return () => window.removeEventListener('keyup', hoeren)
}
