/** How a file begins, byte by byte, and what its name then ends in. */
const ANFAENGE: [stelle: number, zeichen: string, endung: string][] = [
  [0, '\xff\xd8\xff', '.jpg'],
  [1, 'PNG', '.png'],
  [8, 'WEBP', '.webp'],
  [4, 'ftyp', '.mp4'],
  [0, '\x1a\x45\xdf\xa3', '.webm'],
  [0, 'OggS', '.ogg'],
  [8, 'WAVE', '.wav'],
]

/** Files are kept without one; computers open them by it. */
export function endung(inhalt: Uint8Array): string {
  const anfang = Buffer.from(inhalt.subarray(0, 16)).toString('latin1')
  return ANFAENGE.find(([stelle, zeichen]) => anfang.startsWith(zeichen, stelle))?.[2] ?? ''
}
