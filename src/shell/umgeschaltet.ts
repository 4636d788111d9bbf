/** With it at the end, or without it where it was among them; a new one needs room, where that is limited. */
export function umgeschaltet<T>(alle: readonly T[], eines: T, hoechstens = Infinity): T[] {
  if (alle.includes(eines)) return alle.filter((anderes) => anderes !== eines)
  return alle.length < hoechstens ? [...alle, eines] : [...alle]
}
