import { schrift } from './aussehen/darstellung'
import { themaWahl } from './aussehen/useThema'
import { DUNKEL, F, HELL, type Thema, themaAnwenden } from './thema'
import type { Wirksam } from './typen'

test.each([
  ['hell', false, HELL],
  ['dunkel', true, DUNKEL],
  ['system', true, HELL],
  ['system', false, DUNKEL],
] as const)('%s on a phone set to light: %p', (thema, systemHell, palette) => {
  expect(themaAnwenden(thema, systemHell)).toBe(palette === HELL)
  expect(F).toEqual(palette)
})

test('an accent colours its own role alone, and goes as it came', () => {
  themaAnwenden('hell', false, '#123456')
  expect(F).toEqual({ ...HELL, korall: '#123456' })
  themaAnwenden('hell', false)
  expect(F).toEqual(HELL)
})

test.each<[string | null, Wirksam | null, Thema]>([
  ['hell', null, 'hell'],
  ['hell', { modus: 'dunkel' }, 'dunkel'],
  ['hell', { modus: '' }, 'hell'],
  ['bunt', null, 'dunkel'],
  [null, null, 'dunkel'],
])('stored %p with the account at %j starts %s', (gespeichert, wirksam, thema) => {
  expect(themaWahl(gespeichert, wirksam)).toBe(thema)
})

test.each([
  [15, null, 15],
  [16, { schrift_faktor: 1.3 }, 21],
  [16, { schrift_faktor: 0 }, 16],
])('a chat text of %i with %j is drawn at %i', (groesse, wirksam, erwartet) => {
  expect(schrift(groesse, wirksam)).toBe(erwartet)
})
