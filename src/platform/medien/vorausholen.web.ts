import type { Quelle } from './geschuetzt'

export async function vorausholen({ uri, headers }: Quelle, signal: AbortSignal): Promise<string> {
  const antwort = await fetch(uri, { headers, redirect: 'error', signal })
  if (!antwort.ok) throw new Error(String(antwort.status))
  return URL.createObjectURL(await antwort.blob())
}

export const loslassen = (uri: string): void => URL.revokeObjectURL(uri)
