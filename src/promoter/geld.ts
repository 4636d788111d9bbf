/** What members earn, from whole Rappen: "CHF 123.45". */
export const geld = (rappen = 0, waehrung = 'CHF'): string =>
  `${waehrung} ${(Math.max(0, rappen) / 100).toFixed(2)}`
