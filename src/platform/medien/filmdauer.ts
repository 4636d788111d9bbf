/** How long a picked video lasts, in milliseconds. */
export const filmdauer = (gemeldet?: number | null): number => gemeldet ?? 0
