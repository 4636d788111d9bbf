import type { FuerDich, Vorschlag } from '../typen'
import { andererTag, angehaengt } from './blaettern'

const seite = (leute: string, mehr: Partial<FuerDich> = {}) =>
  ({ vorschlaege: [...leute].map((user_id) => ({ user_id }) as Vorschlag), ende: false, ...mehr }) as FuerDich

test.each([
  ['ab', seite('bc', { cursor: 'c' }), 'abc', false],
  ['ab', seite('ab', { cursor: 'b' }), 'ab', false],
  ['ab', seite(''), 'ab', true],
  ['ab', seite('c', { ende: true }), 'abc', true],
])('behind %s', (bisher, neu, alle, ende) => {
  const { vorschlaege, ...rest } = angehaengt(seite(bisher, { sehr_uebrig: 2 }), neu)
  expect(vorschlaege?.map(({ user_id }) => user_id).join('')).toBe(alle)
  expect(rest).toMatchObject({ ende, cursor: neu.cursor, sehr_uebrig: 2 })
})

test.each([
  ['2027-01-01:a', '2027-01-01:b', false],
  ['2027-01-01:a', '2027-01-02:a', true],
  [undefined, '2027-01-02:a', false],
])('from %s to %s', (vorher, nachher, anderer) =>
  expect(andererTag(seite('', { tag: vorher }), seite('', { tag: nachher }))).toBe(anderer),
)
