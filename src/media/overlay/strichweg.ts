/** The way through the points of a stroke on a picture of this size; a single point is none. */
export function strichweg(punkte: readonly (readonly [number, number])[], w: number, h: number): string {
  'worklet'
  if (punkte.length < 2) return ''
  return `M${punkte.map(([x, y]) => `${(x * w).toFixed(1)} ${(y * h).toFixed(1)}`).join('L')}`
}
