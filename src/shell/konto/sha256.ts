const RUNDEN = 64

function primzahlen(anzahl: number): number[] {
  const alle: number[] = []
  for (let n = 2; alle.length < anzahl; n++) if (alle.every((prim) => n % prim)) alle.push(n)
  return alle
}

/** The first 32 bits behind the point, which is where the standard takes its constants from. */
const bruchteile = (zahlen: number[]) => Uint32Array.from(zahlen, (zahl) => (zahl % 1) * 2 ** 32)

const PRIM = primzahlen(RUNDEN)
const KONSTANTEN = bruchteile(PRIM.map(Math.cbrt))
const ANFANG = bruchteile(PRIM.slice(0, 8).map(Math.sqrt))

const drehen = (wort: number, um: number) => (wort >>> um) | (wort << (32 - um))

/** The digest of a text, in eight words. At once: what browsers have for it answers later, and only on https. */
export function sha256(text: string): Uint32Array {
  const bytes = new TextEncoder().encode(text)
  // Behind the text stand one bit and, at the very end, its length.
  const ganzes = new Uint8Array(Math.ceil((bytes.length + 9) / 64) * 64)
  ganzes.set(bytes)
  ganzes[bytes.length] = 0x80
  const worte = new DataView(ganzes.buffer)
  worte.setUint32(ganzes.length - 4, bytes.length * 8)

  const summe = ANFANG.slice()
  for (let block = 0; block < ganzes.length; block += 64) mischen(summe, worte, block)
  return summe
}

function mischen(summe: Uint32Array, worte: DataView, block: number): void {
  const w = new Uint32Array(RUNDEN)
  let [a = 0, b = 0, c = 0, d = 0, e = 0, f = 0, g = 0, h = 0] = summe
  for (let i = 0; i < RUNDEN; i++) {
    if (i < 16) w[i] = worte.getUint32(block + i * 4)
    else {
      const [alt = 0, neu = 0] = [w[i - 15], w[i - 2]]
      const s0 = drehen(alt, 7) ^ drehen(alt, 18) ^ (alt >>> 3)
      const s1 = drehen(neu, 17) ^ drehen(neu, 19) ^ (neu >>> 10)
      w[i] = (w[i - 16] ?? 0) + s0 + (w[i - 7] ?? 0) + s1
    }
    const s1 = drehen(e, 6) ^ drehen(e, 11) ^ drehen(e, 25)
    const eins = h + s1 + ((e & f) ^ (~e & g)) + (KONSTANTEN[i] ?? 0) + (w[i] ?? 0)
    const s0 = drehen(a, 2) ^ drehen(a, 13) ^ drehen(a, 22)
    const zwei = s0 + ((a & b) ^ (a & c) ^ (b & c))
    h = g
    g = f
    f = e
    e = (d + eins) | 0
    d = c
    c = b
    b = a
    a = (eins + zwei) | 0
  }
  ;[a, b, c, d, e, f, g, h].forEach((wort, i) => {
    summe[i] = (summe[i] ?? 0) + wort
  })
}

export const sha256Hex = (text: string): string =>
  [...sha256(text)].map((wort) => wort.toString(16).padStart(8, '0')).join('')
