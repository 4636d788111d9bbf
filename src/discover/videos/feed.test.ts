import { angehaengt, gehtZuEnde, nachVorn, ohne, seiteBei } from './feed'
import type { Kurzvideo } from './typen'

const liste = (...ids: string[]) => ids.map((id) => ({ id }) as Kurzvideo)
const ids = (alle: readonly Kurzvideo[]) => alle.map(({ id }) => id).join('')

test('a page adds only what is new, and a chosen video comes first once', () => {
  expect(ids(angehaengt(liste('a', 'b'), liste('b', 'c')))).toBe('abc')
  expect(ids(nachVorn(liste('a', 'b', 'c'), { id: 'c' } as Kurzvideo))).toBe('cab')
})

test.each([
  [2, 0, true],
  [10, 6, false],
  [10, 7, true],
])('of %i videos the %i. asks for more: %j', (anzahl, stelle, mehr) => {
  expect(gehtZuEnde(anzahl, stelle)).toBe(mehr)
})

test.each([
  [-30, 2, 0],
  [300, 0, 0],
  [400, 0, 0],
  [400, 1, 1],
  [480, 0, 1],
  [1600, 0, 2],
])('at %i of pages 800 high, the one that shows after %i is %i', (y, bisher, seite) => {
  expect(seiteBei(y, 800, bisher)).toBe(seite)
})

test.each([
  ['ab', 3, 'd'],
  ['bd', 3, 'e'],
  ['e', 4, 'd'],
])('without %s the member at place %i sees %s', (weg, stelle, sieht) => {
  const stand = ohne({ alle: liste('a', 'b', 'c', 'd', 'e'), stelle }, ({ id }) => weg.includes(id))
  expect(stand.alle[stand.stelle]?.id).toBe(sieht)
})
