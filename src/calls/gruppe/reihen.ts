/** Up to two stand one above the other, more in pairs. */
export function reihen<T>(alle: readonly T[]): T[][] {
  const breit = alle.length > 2 ? 2 : 1
  return Array.from({ length: Math.ceil(alle.length / breit) }, (_, i) =>
    alle.slice(i * breit, (i + 1) * breit),
  )
}
