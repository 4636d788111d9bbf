/*
 * Checks how tones join emojis, that each language's catalogue holds drawable emojis with words,
 * and which source fills the grid. Catalogues pass through `katalogAus` into `gezeigt`, and `nur`
 * strips the results down to bare emojis for comparing. The word searches run on the real German
 * catalogue, the order of precedence on a tiny one.
 */
import { SPRACHEN } from '@/texts/sprachen'
import { STIMMUNG } from './emojiGruppen'
import { type EmojiKatalog, katalogAus } from './emojiKatalog'
import { gezeigt, HAUTTOENE, mitTon } from './emojiWahl'
import emojis from './kataloge/de.json'

const katalog = katalogAus(emojis)
const nur = (emojis: readonly (readonly [string, ...unknown[]])[]) => emojis.map(([emoji]) => emoji)

test.each([
  ['✌️', '🏽', '✌🏽'],
  ['👍', '🏿', '👍🏿'],
  ['👩‍⚕️', '🏽', '👩🏽‍⚕️'],
  ['🕵️‍♀️', '🏻', '🕵🏻‍♀️'],
  ['👍', undefined, '👍'],
])('%s in a tone', (emoji, ton, ergebnis) => {
  expect(mitTon(emoji, ton)).toBe(ergebnis)
})

test('every emoji of every language is one that phones draw whole, in each tone', () => {
  const ganz = /^\p{RGI_Emoji}$/v
  for (const { code } of SPRACHEN) {
    const alle = [...katalogAus(require(`./kataloge/${code}.json`)).values()].flat()
    expect(alle.length).toBeGreaterThan(1800)
    expect(alle.filter(([, woerter]) => !woerter.trim())).toEqual([])
    // `HAUTTOENE` starts with the empty tone, so an emoji that takes tones is checked in six
    // forms, the plain one included.
    const bilder = alle.flatMap(([emoji, , ton]) => (ton ? HAUTTOENE.map((t) => mitTon(emoji, t)) : [emoji]))
    expect(bilder.filter((bild) => !ganz.test(bild))).toEqual([])
  }
})

test.each([
  ['Herz', '❤️'],
  ['daumen hoch', '👍'],
  ['velo', '🚲'],
  ['merci', '🙏'],
  ['müde', '🥱'],
  ['heiss', '🥵'],
  ['heiß', '🥵'],
  [' Schweiz ', '🇨🇭'],
  ['familie', '👨‍👩‍👧‍👦'],
])('a search for "%s" finds %s', (suche, emoji) => {
  const ansicht = { katalog, zuletzt: [], gruppe: 'tiere', stimmung: STIMMUNG[0] }
  expect(nur(gezeigt({ ...ansicht, suche }))).toContain(emoji)
})

test('the search comes before the mood, the mood before the group', () => {
  const klein: EmojiKatalog = new Map([
    ['tiere', [['🐶', 'hund', false]]],
    ['essen', [['🌭', 'hund mit senf', false]]],
  ])
  const ansicht = { katalog: klein, zuletzt: ['🎉'], gruppe: 'tiere', suche: '' }
  expect(nur(gezeigt({ ...ansicht, stimmung: STIMMUNG[1], suche: 'hund' }))).toEqual(['🐶', '🌭'])
  // A blank search trims to nothing, so the mood's eight emojis show.
  expect(nur(gezeigt({ ...ansicht, stimmung: STIMMUNG[1], suche: ' ' }))).toHaveLength(8)
  expect(nur(gezeigt(ansicht))).toEqual(['🐶'])
  expect(nur(gezeigt({ ...ansicht, gruppe: 'zuletzt' }))).toEqual(['🎉'])
})
