/** A count for a small badge: "99+" where it is larger than that. */
export const hoechstens = (grenze: number, zahl: number): string =>
  zahl > grenze ? `${grenze}+` : String(zahl)
