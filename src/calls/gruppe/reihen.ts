/** Up to two stand one above the other, more in pairs; on a screen wider than high they spread to the sides first. */
export function reihen<T>(alle: readonly T[], quer = false): T[][] {
  const je = quer ? nebeneinander(alle.length) : alle.length > 2 ? 2 : 1
  return Array.from({ length: Math.ceil(alle.length / je) }, (_, i) => alle.slice(i * je, (i + 1) * je))
}

/** Four are larger two by two. */
const nebeneinander = (n: number): number => (n === 4 ? 2 : Math.max(1, Math.min(n, 3)))
