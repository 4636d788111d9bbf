import { falten } from '../../../src/shell/schreibweise/falten'

/** Letters that have no accent to drop, and one that dialects write at will. */
const ERSATZ: Readonly<Record<string, string>> = { ß: 'ss', ł: 'l', ı: 'i', œ: 'oe', y: 'i' }

/** "l'eau" is two words, "don't" one. */
const VOR_VOKAL = /['’‘`´](?=[aeiouhéèêàâîôœ])/gi

/** A text's words as people write them at night: without accents, apostrophes and double letters. */
export const worteIn = (text: string): string[] =>
  falten(text.replace(VOR_VOKAL, ' ').replace(/['’‘`´]/g, ''))
    .replace(/[ßłıœy]/g, (zeichen) => ERSATZ[zeichen] ?? zeichen)
    .replace(/(.)\1+/gu, '$1')
    .match(/[\p{L}\p{M}\p{N}]+/gu) ?? []
