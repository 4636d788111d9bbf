let melden: (() => void) | null = null

/** The one function that opens the phone confirmation; the gate sets it while it is mounted. */
export function handyPflichtMelden(funktion: (() => void) | null): void {
  melden = funktion
}

export const handyPflicht = (): void => melden?.()
