/** Whether a version is newer than another, by its first three numbers. */
export function neuer(angeboten: string, eigene: string): boolean {
  const [neu, alt] = [angeboten, eigene].map((version) => version.split('.').map((teil) => Number(teil) || 0))
  for (let i = 0; i < 3; i++) {
    const mehr = (neu?.[i] ?? 0) - (alt?.[i] ?? 0)
    if (mehr) return mehr > 0
  }
  return false
}
