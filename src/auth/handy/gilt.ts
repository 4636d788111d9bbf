import { sha256 } from '@/shell/konto/sha256'

/** Whether the SHA-256 digest of "{aufgabe}:{n}" begins with `bits` zero bits. */
export function gilt(aufgabe: string, n: number, bits = 0): boolean {
  const [anfang = 0] = sha256(`${aufgabe}:${n}`)
  return bits === 0 || anfang >>> (32 - bits) === 0
}
