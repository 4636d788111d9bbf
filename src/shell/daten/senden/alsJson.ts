/** Null where there is nothing, undefined where there is something else. */
export function alsJson(text: string): unknown {
  if (!text) return null
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
