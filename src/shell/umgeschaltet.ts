/** With it at the end, or without it where it was among them. */
export const umgeschaltet = <T>(alle: readonly T[], eines: T): T[] =>
  alle.includes(eines) ? alle.filter((anderes) => anderes !== eines) : [...alle, eines]
