import { File, Paths } from 'expo-file-system'
import type { Quelle } from './geschuetzt'

let nummer = 0

/** Fetches a whole film for later; the answer is where it plays from, until `loslassen`. */
export async function vorausholen({ uri, headers }: Quelle, signal: AbortSignal): Promise<string> {
  const ziel = new File(Paths.cache, `voraus-${++nummer}.mp4`)
  try {
    // The app may have ended with the last one of this name.
    return (await File.downloadFileAsync(uri, ziel, { idempotent: true, headers, signal })).uri
  } catch (grund) {
    loslassen(ziel.uri)
    throw grund
  }
}

export function loslassen(uri: string): void {
  const datei = new File(uri)
  if (datei.exists) datei.delete()
}
