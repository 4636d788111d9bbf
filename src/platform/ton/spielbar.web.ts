import { bytes } from '../medien/bytes'
import type { Quelle } from '../medien/geschuetzt'

let geholt: string | undefined

/** One sound plays at a time, so the bytes of the one before can go. */
export async function spielbar(quelle: Quelle): Promise<Quelle> {
  if (!quelle.headers) return quelle
  const uri = await bytes(quelle, true)
  if (geholt) URL.revokeObjectURL(geholt)
  geholt = uri
  return { uri }
}
