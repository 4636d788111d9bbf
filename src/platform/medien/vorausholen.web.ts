export async function vorausholen(uri: string, signal: AbortSignal): Promise<string> {
  const antwort = await fetch(uri, { signal })
  if (!antwort.ok) throw new Error(String(antwort.status))
  return URL.createObjectURL(await antwort.blob())
}

export const loslassen = (uri: string): void => URL.revokeObjectURL(uri)
