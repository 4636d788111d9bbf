/** "CHF 12", "EUR 12.50" */
export const betrag = (zahl: number, waehrung = 'CHF'): string =>
  `${waehrung} ${Number.isInteger(zahl) ? zahl : zahl.toFixed(2)}`

/** An amount as somebody types it; null where it is none. */
export function betragLesen(text: string): number | null {
  const wert = Number(text.trim().replace(',', '.') || Number.NaN)
  return Number.isFinite(wert) && wert >= 0 ? wert : null
}
