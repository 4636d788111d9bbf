import type { Sprache } from '../../../src/texts/sprachen'
import { worteIn } from './worteIn'
import { felderAb, WORTSCHATZ } from './wortschatz'

/** A feature's place among the weights; that two may share one does little harm. */
export const PLAETZE = 1 << 16

/** The field of words that say little by themselves, but tell the language. */
const OHNE_SINN = 'sonst'

/** So many known words the member's own language is ahead of the others. */
const VORSPRUNG = 1.5

/** Where the weight of a feature stands, and how much of it counts in this text. */
export interface Merkmal {
  platz: number
  anteil: number
}

/** What a text is about, which of it comes together, and how it is put; and pieces of its words, for those in no field. */
export function merkmale(text: string, eigene: Sprache): Merkmal[] {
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
  return [...gewichtig([...genannt, ...paare, ...form], 1.3), ...gewichtig(worte.flatMap(stuecke), 0.6)]
}

/** Long texts have more features: each then counts for less. */
function gewichtig(alle: readonly string[], zusammen: number): Merkmal[] {
  const plaetze = [...new Set(alle.map(platz))]
  return plaetze.map((platz) => ({ platz, anteil: zusammen / Math.sqrt(plaetze.length) }))
}

/** Three and four letters each, with the word's ends: slips, endings and dialects leave most of them as they are. */
function stuecke(wort: string): string[] {
  const ganz = `_${wort}_`
  return [3, 4].flatMap((laenge) =>
    Array.from({ length: Math.max(0, ganz.length - laenge + 1) }, (_, ab) => ganz.slice(ab, ab + laenge)),
  )
}

function platz(merkmal: string): number {
  let summe = 0
  for (const zeichen of merkmal) summe = Math.imul(summe ^ (zeichen.codePointAt(0) ?? 0), 16_777_619)
  return (summe >>> 8) % PLAETZE
}

/** What the weights of a text's features say together; the last weight is there for every text. */
export const gewogen = (gewichte: ArrayLike<number>, alle: readonly Merkmal[]): number =>
  alle.reduce((summe, { platz, anteil }) => summe + (gewichte[platz] ?? 0) * anteil, gewichte[PLAETZE] ?? 0)
