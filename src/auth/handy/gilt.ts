import { sha256 } from '@noble/hashes/sha2'

/** Whether the SHA-256 digest of "{aufgabe}:{n}" begins with `bits` zero bits. */
export function gilt(aufgabe: string, n: number, bits = 0): boolean {
  if (!bits) return true
  const anfang = new DataView(sha256(`${aufgabe}:${n}`).buffer).getUint32(0)
  return anfang >>> (32 - bits) === 0
}
