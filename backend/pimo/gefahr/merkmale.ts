import type { Sprache } from '../../../src/texts/sprachen'
import { worteIn } from './worteIn'
import { felderAb, WORTSCHATZ } from './wortschatz'

/** A feature's place among the weights; that two may share one does little harm. */
export const PLAETZE = 1 << 14

/** The field of words that say little by themselves, but tell the language. */
const OHNE_SINN = 'sonst'

/** So many known words the member's own language is ahead of the others. */
const VORSPRUNG = 1.5

/** What a text is about, which of it comes together, and how it is put: the places of their weights. */
export function merkmale(text: string, eigene: Sprache): number[] {
  const worte = worteIn(text)
  const { felder, bekannt } = WORTSCHATZ.map((sprache) => {
    const felder = worte.map((_, ab) => felderAb(worte, ab, sprache))
    const bekannt = felder.filter(({ length }) => length > 0).length
    return { felder, bekannt, wert: bekannt + (sprache.code === eigene ? VORSPRUNG : 0) }
  }).reduce((beste, andere) => (andere.wert > beste.wert ? andere : beste))

  const genannt = [...new Set(felder.flat())].filter((feld) => feld !== OHNE_SINN).sort()
  const paare = genannt.flatMap((eines, i) => genannt.slice(i + 1).map((anderes) => `${eines} ${anderes}`))
  const form = [
    `lang ${Math.min(8, Math.round(Math.log2(worte.length + 1) * 2))}`,
    `fremd ${Math.min(6, worte.length - bekannt)}`,
    text.includes('?') ? 'frage' : 'aussage',
  ]
  return [...new Set([...genannt, ...paare, ...form].map(platz))]
}

function platz(merkmal: string): number {
  let summe = 0
  for (const zeichen of merkmal) summe = Math.imul(summe ^ (zeichen.codePointAt(0) ?? 0), 16_777_619)
  return (summe >>> 8) % PLAETZE
}

/** What the weights of a text's features say together; the last weight is there for every text. */
export function gewogen(gewichte: ArrayLike<number>, plaetze: readonly number[]): number {
  const summe = plaetze.reduce((bisher, einer) => bisher + (gewichte[einer] ?? 0), 0)
  return (gewichte[PLAETZE] ?? 0) + summe * anteil(plaetze)
}

/** Long texts have more features: each then counts for less. */
export const anteil = ({ length }: readonly number[]): number => 1.3 / Math.sqrt(length)
