import { NOTIZ_MAX } from '../../../src/pimo/grenzen'
import type { Verstanden } from '../../../src/pimo/typen'
import { INTERESSEN as ALLE } from '../../../src/texts/kennungen/profilauswahl'
import { CODES } from '../../../src/texts/sprachen'
import { inSprache, t } from '../../texte'
import { einfach, gleich } from '../worte'
import { DAZWISCHEN, HIER, INTERESSEN, UEBERALL, VERNEINT } from './deutsch'
import { type Frage, type Option, weiter } from './fragen'

/** What an answer tells of the member: of what was asked, and of what they mention by the way. */
export function verstehen(text: string, frage: Frage): Verstanden[] {
  if (frage.feld.startsWith('notes.')) return [{ feld: frage.feld, wert: alsNotiz(text) }]
  const gewaehlt = vorgeschlagen(text, frage.optionen)
  if (gewaehlt !== undefined) return [{ feld: frage.feld, wert: gewaehlt }]

  const worte = einfach(text)
  const gefunden = new Map<string, Verstanden['wert']>()
  for (const [feld, wert, muster] of [...UEBERALL, ...HIER.filter(([feld]) => feld === frage.feld)]) {
    if (!gefunden.has(feld) && muster.test(worte)) gefunden.set(feld, wert)
  }
  const mitte = frage.optionen().some(([wert]) => wert === 3)
  if (mitte && DAZWISCHEN.test(worte)) gefunden.set(frage.feld, 3)
  // Elsewhere a word like "Familie" says little about what somebody likes to do.
  const interessen = frage.feld === 'interests' ? interessenIn(text) : []
  if (interessen.length) gefunden.set('interests', interessen)
  return [...gefunden].map(([feld, wert]) => ({ feld, wert }))
}

/** A note ends with a whole word. */
const alsNotiz = (text: string): string =>
  text.length > NOTIZ_MAX ? `${text.slice(0, NOTIZ_MAX - 1).replace(/\s+\S*$/, '')}…` : text

export const willWeiter = (text: string): boolean =>
  vorgeschlagen(text, () => [['', weiter()]]) !== undefined ||
  /^(weiss (ich )?nicht|keine ahnung|egal|naechste( frage)?|will ich nicht sagen)$/.test(einfach(text))

/** The suggested answer that these words are, in whichever language it was read. */
function vorgeschlagen(text: string, optionen: () => readonly Option[]): Option[0] | undefined {
  const gesucht = gleich(text)
  for (const sprache of CODES) {
    const treffer = inSprache(sprache, optionen).find(([, worte]) => gleich(worte) === gesucht)
    if (treffer) return treffer[0]
  }
  return undefined
}

/** By their names in every language, and by what one calls them in German. */
function interessenIn(text: string): string[] {
  const teile = text
    .split(/[,.;!?\n]|\b(?:und|aber|dafür|sondern)\b/)
    .filter((teil) => !VERNEINT.test(einfach(teil)))
  const worte = ` ${gleich(teile.join(' '))} `
  const deutsch = einfach(teile.join(' '))
  const genannt = (wert: string) =>
    INTERESSEN[wert]?.test(deutsch) ||
    CODES.some((sprache) => worte.includes(` ${gleich(inSprache(sprache, () => t(`k.${wert}`, wert)))} `))
  return ALLE.filter(genannt)
}
