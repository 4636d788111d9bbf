/** Somebody whom the member has met in a room. */
export interface Ziel {
  raum: string
  userId: string
  name: string
  /** The member goes by an alias there, which the request lifts. */
  anonym?: boolean
}

let oeffnen: ((ziel: Ziel) => void) | undefined

/** Called by the sheet that is there; the returned function takes it back. */
export function direktHost(neuer: (ziel: Ziel) => void) {
  oeffnen = neuer
  return () => {
    if (oeffnen === neuer) oeffnen = undefined
  }
}

/** Lets the member write to them, by a request first. */
export const direktSchreiben = (ziel: Ziel): void => oeffnen?.(ziel)
