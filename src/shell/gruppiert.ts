/** As `Map.groupBy` does it, which older iPhones lack. */
export function gruppiert<T, S>(alle: readonly T[], nach: (eines: T) => S): Map<S, T[]> {
  const gruppen = new Map<S, T[]>()
  for (const eines of alle) {
    const schluessel = nach(eines)
    const gruppe = gruppen.get(schluessel)
    if (gruppe) gruppe.push(eines)
    else gruppen.set(schluessel, [eines])
  }
  return gruppen
}
