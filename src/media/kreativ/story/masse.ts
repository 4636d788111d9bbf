/** The fonts of a text status; without a family it is the system's. */
export const SCHRIFT = {
  klar: undefined,
  serif: 'serif',
  schreib: 'cursive',
  fett: 'sans-serif-condensed',
  mono: 'monospace',
} as const

/** The longer a text status, the smaller it is written. */
export function statusmass({ length }: string): { fontSize: number; lineHeight: number } {
  if (length > 300) return { fontSize: 18, lineHeight: 24 }
  if (length > 140) return { fontSize: 23, lineHeight: 30 }
  if (length > 50) return { fontSize: 30, lineHeight: 38 }
  return { fontSize: 38, lineHeight: 46 }
}

/** An answer's share of all votes in percent; undefined while nobody has voted. */
export function anteil(ergebnis: readonly number[] = [], antwort: number): number | undefined {
  const summe = ergebnis.reduce((bisher, stimmen) => bisher + stimmen, 0)
  return summe ? Math.round((100 * (ergebnis[antwort] ?? 0)) / summe) : undefined
}

/** A touch that ends so near to where it began is a tap, wherever it has been. */
export const istTipp = (dx: number, dy: number): boolean => Math.abs(dx) < 4 && Math.abs(dy) < 4
