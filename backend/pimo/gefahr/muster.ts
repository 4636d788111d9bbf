import { vertippt } from '../verstehen/vertippt'
import { schlicht } from '../verstehen/woerter'

/** How far apart the words of one phrase may stand. */
const WEITE = 12

type Satz = readonly string[]

/** Each sentence as its words; the last one before a comma or an end bears a point. */
export function saetzeIn(text: string): Satz[] {
  const saetze = text.split(/[.!?…;]+(?=\s|$)|\n/).map((satz) =>
    ohneApostroph(satz)
      .split(/,|\s[-–—]\s/)
      .flatMap((teil) => {
        const worte = klar(teil).split(' ').filter(Boolean)
        return worte.map((wort, i) => (i === worte.length - 1 ? `${wort}.` : wort))
      }),
  )
  // Many a keyboard has no "ü".
  const gefaltet = saetze.map((satz) => satz.map((wort) => wort.replace(/([aou])e/g, '$1')))
  return [...saetze, ...gefaltet].filter(({ length }) => length > 0)
}

const ohneApostroph = (text: string): string => text.replace(/['’‘`´]/g, '')

/** Letters that have no accent to drop, and those that people leave out. */
const ERSATZ: Readonly<Record<string, string>> = {
  ß: 'ss',
  ł: 'l',
  ı: 'i',
  œ: 'oe',
  '\u0901': '\u0902',
  '\u093c': '',
}

const klar = (text: string): string =>
  schlicht(text).replace(/[ßłıœ\u0901\u093c]/g, (zeichen) => ERSATZ[zeichen] ?? zeichen)

const gelesen = new Map<string, { worte: string[]; ohne: string[] }[]>()

/**
 * Whether a sentence says one of these phrases, parted by commas: its words in this order, others between them. A word
 * of up to three letters is whole, a longer one stands for all that begin with it; one with a point ends its part of
 * the sentence, and one with a minus must be missing.
 */
export function enthaelt(saetze: readonly Satz[], phrasen: string): boolean {
  const muster = gelesen.get(phrasen) ?? lesen(phrasen)
  gelesen.set(phrasen, muster)
  return saetze.some((satz) =>
    muster.some(
      ({ worte, ohne }) =>
        satz.some(
          (wort, ab) => passt(wort, worte[0]) && inFolge(satz.slice(ab + 1, ab + WEITE), worte.slice(1)),
        ) && !ohne.some((eines) => satz.some((wort) => passt(wort, eines))),
    ),
  )
}

const lesen = (phrasen: string) =>
  phrasen
    .split(',')
    .map((phrase) => ohneApostroph(phrase).trim().split(/\s+/))
    .map((alle) => ({
      worte: alle.filter((wort) => !wort.startsWith('-')).map(mitPunkt),
      ohne: alle.flatMap((wort) => (wort.length > 1 && wort.startsWith('-') ? klar(wort) : [])),
    }))
    .filter(({ worte }) => worte.length > 0)

const mitPunkt = (wort: string): string => klar(wort) + (wort.endsWith('.') ? '.' : '')

function inFolge(satz: Satz, gesucht: readonly string[]): boolean {
  let ab = 0
  return gesucht.every((eines) => {
    ab = satz.findIndex((wort, i) => i >= ab && passt(wort, eines)) + 1
    return ab > 0
  })
}

function passt(wort: string, gesucht = ''): boolean {
  if (wort[0] !== gesucht[0]) return false
  if (gesucht.endsWith('.')) return wort === gesucht
  if (gesucht.length < 4) return wort === gesucht || wort === `${gesucht}.`
  return wort.startsWith(gesucht) || vertippt(wort, gesucht)
}
