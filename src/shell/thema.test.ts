import { schrift } from './aussehen/darstellung'
import { kontrast, LESBAR } from './aussehen/kontrast'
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
  expect(F).toMatchObject(palette)
})

test('an accent colours its own role alone, and goes as it came', () => {
  themaAnwenden('hell', false, '#123456')
  expect(F).toMatchObject({ ...HELL, korall: '#123456' })
  themaAnwenden('hell', false)
  expect(F).toMatchObject(HELL)
})

test.each([
  ['hell', ''],
  ['dunkel', ''],
  ['hell', '#ffd400'],
  ['hell', '#0a7'],
  ['dunkel', '#123456'],
  ['dunkel', '#8b3dff'],
] as const)('every text can be read on every surface: %s, accent "%s"', (thema, akzent) => {
  themaAnwenden(thema, false, akzent)
  const paare = [
    ...(['milch', 'nebel', 'korallText', 'violettText', 'minzeText', 'rotText'] as const).flatMap((text) =>
      (['nacht', 'pflaume', 'pflaumeHell'] as const).map((grund) => [text, grund] as const),
    ),
    ['warnText', 'warnBg'] as const,
  ]
  expect(paare.filter(([text, grund]) => kontrast(F[text], F[grund]) < LESBAR)).toEqual([])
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
