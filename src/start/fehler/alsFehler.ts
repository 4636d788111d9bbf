/** Anything can be thrown. */
export function alsFehler(was: unknown): Error {
  if (was instanceof Error) return was
  if (typeof was === 'string') return new Error(was)
  try {
    return new Error(JSON.stringify(was) ?? '')
  } catch {
    return new Error(String(was))
  }
}
