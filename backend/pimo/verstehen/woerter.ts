import { falten } from '../../../src/shell/schreibweise/falten'
import { CODES, type Sprache } from '../../../src/texts/sprachen'
import { inSprache, sprache } from '../../texte'
import { gleich } from '../worte'

/** As search words are compared: small letters without accents or signs. */
export const schlicht = (text: string): string => gleich(falten(text))

/** How many letters of a text its best search word covers; each stands for all words that begin with it. */
export const treffer = (text: string, suchworte: string): number =>
  Math.max(0, ...gefunden(text, suchworte).map((wort) => wort.length))

export function gefunden(text: string, suchworte: string): string[] {
  const worte = ` ${schlicht(text)} `
  return liste(suchworte).filter((wort) => worte.includes(` ${wort}`))
}

/** Whether one of these stands in a text, word for word. */
export const stehtIn = (text: string, worte: string): boolean =>
  liste(worte).some((eines) => ` ${schlicht(text)} `.includes(` ${eines.trim()} `))

/** It stands for all words that begin with it, but for itself alone with a point: "bar." is no "Bargeld". */
const suchwort = (wort: string): string => schlicht(wort) + (wort.trim().endsWith('.') ? ' ' : '')

const listen = new Map<string, readonly string[]>()

/** Search words as they are compared. Texts of the app alone: each is kept, as to read one takes longer than to search. */
export function liste(suchworte: string): readonly string[] {
  const da = listen.get(suchworte) ?? suchworte.split(',').flatMap((wort) => suchwort(wort) || [])
  listen.set(suchworte, da)
  return da
}

/** The member's own language comes first: of two that understand as much it wins. */
export function inBesterSprache<T>(verstehen: () => T, wert: (verstanden: T) => number): T {
  const eigene = sprache()
  const versuch = (code: Sprache) => inSprache(code, verstehen)
  return CODES.filter((code) => code !== eigene)
    .map(versuch)
    .reduce((bisher, neu) => (wert(neu) > wert(bisher) ? neu : bisher), versuch(eigene))
}

/** A word as it was written, as it is compared, and where it begins. */
export interface Wort {
  wort: string
  gleich: string
  ab: number
}

export const woerter = (text: string): Wort[] =>
  [...text.matchAll(/[\p{L}\p{M}\p{N}]+|,/gu)].map(({ 0: wort, index: ab }) => ({
    ...{ wort, ab },
    gleich: schlicht(wort) || wort,
  }))

/**
 * What stands where a pattern has its star: "mit *" finds the words after "mit", "* ile" those before "ile", the
 * nearest first.
 */
export function neben(alle: readonly Wort[], muster: string): Wort[][] {
  return muster.split(',').flatMap((eines) => {
    const danach = eines.trim().endsWith('*')
    const marke = schlicht(eines).split(' ')
    return alle.flatMap((_, i) => {
      if (!marke.every((wort, n) => alle[i + n]?.gleich === wort)) return []
      const rest = danach ? alle.slice(i + marke.length) : alle.slice(0, i).reverse()
      return rest.length ? [rest] : []
    })
  })
}

export const istGross = (wort: string): boolean => wort.toLowerCase() !== wort
/** Scripts such as Hindi's know no capitals. */
export const ohneGross = (wort: string): boolean => wort.toUpperCase() === wort.toLowerCase()
