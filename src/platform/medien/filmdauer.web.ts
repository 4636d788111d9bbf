/** In a browser the picker gives seconds, and no end for what the page itself has recorded. */
export const filmdauer = (gemeldet?: number | null): number =>
  Number.isFinite(gemeldet) ? (gemeldet ?? 0) * 1000 : 0
