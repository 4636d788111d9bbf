import type { Meldegrund } from './meldegruende'

export interface Meldung {
  titel: string
  antworten: (grund: Meldegrund | null) => void
}

let host: ((meldung: Meldung) => void) | undefined

/** Called by the one sheet that asks; the returned function takes it back. */
export function meldenHost(neuer: (meldung: Meldung) => void) {
  host = neuer
  return () => {
    if (host === neuer) host = undefined
  }
}

/** Asks the member why they report somebody; null when they let it be. */
export const meldenWaehlen = (titel: string): Promise<Meldegrund | null> =>
  new Promise((antworten) => (host ? host({ titel, antworten }) : antworten(null)))
