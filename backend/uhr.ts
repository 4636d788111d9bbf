let vor = 0

/** The back end's time in milliseconds; the development page can move it. */
export const jetzt = (): number => Date.now() + vor

/** Puts the clock so many milliseconds before the real one. */
export function uhrStellen(ms: number): void {
  vor = ms
}

/** For tests: lets so much time pass. */
export function verstreichen(ms: number): void {
  vor += ms
}
