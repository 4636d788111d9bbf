// A browser has no secure store; localStorage is bound to the app's own origin.
// Async throughout, so that a refusal (private mode, full) rejects as it does on a phone.
export const lesen = async (schluessel: string): Promise<string | null> => localStorage.getItem(schluessel)

export const schreiben = async (schluessel: string, wert: string): Promise<void> =>
  localStorage.setItem(schluessel, wert)

export const loeschen = async (schluessel: string): Promise<void> => localStorage.removeItem(schluessel)
