import type { Storysticker, Storytext } from './typen'

/** So much of an em a bold letter takes up, and so small no text gets for the sake of one word. */
const [BUCHSTABE, MINDESTENS] = [0.61, 16]

/** The box of a sticker, in a picture 360 wide: it grows with the picture. */
export const KARTE = { bezug: 360, breite: 160, mindestens: 150, ueber: 20 }

/** A text has the whole picture's width, but for a margin. */
const TEXTPLATZ = 340

/** A size in which the longest word of a text stays whole on a line so wide. */
export const hoechstens = (fontSize: number, text: string, breite: number): number =>
  Math.min(fontSize, breite / (BUCHSTABE * laengstesWort(text)))

/** The size of a text's letters, in such a picture: small enough for its longest word to stay whole. */
export const textmass = ({ text, groesse }: Pick<Storytext, 'text' | 'groesse'>) => ({
  breite: TEXTPLATZ,
  fontSize: hoechstens(22 * groesse, text, TEXTPLATZ),
})

/** How high a sticker's card is at least. */
export function kartenhoehe(s: Storysticker): number {
  if (s.art === 'umfrage') return 40 + 40 * s.umfrage.optionen.length
  return { ort: 40, raum: 40, komm_mit: 52, frage: 80 }[s.art]
}

/** Where such a box stands on a picture drawn this large. */
export const stelle = (
  { x, y }: { x: number; y: number },
  { w, h }: { w: number; h: number },
  breite: number = KARTE.breite,
) =>
  ({
    position: 'absolute',
    width: breite,
    left: x * w - breite / 2,
    top: y * h - KARTE.ueber,
    transform: [{ scale: w / KARTE.bezug }],
    transformOrigin: `${breite / 2}px ${KARTE.ueber}px`,
  }) as const

/** The fonts of a text status, by their typeface; without one it is the system's. */
export const SCHRIFT = {
  klar: undefined,
  serif: 'serif',
  schreib: 'schreib',
  fett: 'schmal',
  mono: 'mono',
} as const

/** The longer a text status, the smaller it is written. */
export function statusmass({ length }: string): { fontSize: number; lineHeight: number } {
  if (length > 300) return { fontSize: 18, lineHeight: 24 }
  if (length > 140) return { fontSize: 23, lineHeight: 30 }
  if (length > 50) return { fontSize: 30, lineHeight: 38 }
  return { fontSize: 38, lineHeight: 46 }
}

/** How much smaller that has to be for its longest word to stay whole on a line so wide. */
export function wortanteil(text: string, breite: number): number {
  const { fontSize } = statusmass(text)
  return Math.min(1, Math.max(MINDESTENS, breite / (BUCHSTABE * laengstesWort(text))) / fontSize)
}

/** The size of a text status whose longest word stays whole. */
export function ganzeWorte(text: string, breite: number): ReturnType<typeof statusmass> {
  const [anteil, { fontSize, lineHeight }] = [wortanteil(text, breite), statusmass(text)]
  return { fontSize: fontSize * anteil, lineHeight: lineHeight * anteil }
}

function laengstesWort(text: string): number {
  return Math.max(...text.split(/\s+/).map(({ length }) => length))
}

/** An answer's share of all votes in percent; undefined while nobody has voted. */
export function anteil(ergebnis: readonly number[] = [], antwort: number): number | undefined {
  const summe = ergebnis.reduce((bisher, stimmen) => bisher + stimmen, 0)
  return summe ? Math.round((100 * (ergebnis[antwort] ?? 0)) / summe) : undefined
}

/** A touch that ends so near to where it began is a tap, wherever it has been. */
export const istTipp = (dx: number, dy: number): boolean => Math.abs(dx) < 4 && Math.abs(dy) < 4
