export const gehalten = (zahl: number, min: number, max: number): number => Math.max(min, Math.min(max, zahl))

/** What a number sheet opens with: the value, else the middle of the range. */
export const anfangszahl = (wert: number | null | undefined, min: number, max: number): number =>
  wert ?? Math.round((min + max) / 2)
