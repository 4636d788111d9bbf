import type { Wunschauswahl } from '@/profile/typen'
import { GESCHUETZTE_FELDER, KRITERIEN } from './kriterien'
import {
  alsText,
  alterText,
  alterVon,
  ausText,
  mitWert,
  type Praeferenzen,
  type Wert,
  wertText,
  wunschwert,
} from './wunsch'

const katalog = { radien: [5, 0], sprachen: ['de'], texte: { de: 'Deutsch' } } as unknown as Wunschauswahl
const kriterium = (key: string) =>
  [...KRITERIEN, ...GESCHUETZTE_FELDER].find((eines) => eines.key === key) ?? { key, art: 'eines' as const }

test.each<[string, Wert, Praeferenzen, object]>([
  ['rauchen', 'nein', {}, { value: { wert: 'nein' }, weight: 'bevorzugt' }],
  ['rauchen', null, {}, { value: { wert: null }, weight: 'egal' }],
  ['rauchen', 'ja', { rauchen: { value: {}, weight: 'muss' } }, { value: { wert: 'ja' }, weight: 'muss' }],
  ['sprache', [], {}, { value: { wert: [] }, weight: 'bevorzugt' }],
  [
    'entfernung',
    null,
    { entfernung: { value: { km: 5 }, weight: 'muss' } },
    { value: { km: 0 }, weight: 'muss' },
  ],
  ['groesse', { von: 150, bis: 160 }, {}, { value: { von: 150, bis: 160 }, weight: 'bevorzugt' }],
])('choosing for %s %j', (key, wert, bisher, neu) => {
  expect(mitWert(key, wert, bisher)).toEqual({ key, ...neu })
})

test.each<[string, object, string]>([
  ['groesse', { von: 150, bis: 160 }, '150–160 cm'],
  ['entfernung', { km: 0 }, 'ganzes Land'],
  ['entfernung', { km: 5 }, '5 km'],
  ['sprache', { wert: ['de', 'xx'] }, 'Deutsch, xx'],
  ['naehe_freiraum', { wert: 4 }, '4 von 5'],
  ['beruf', { wert: null }, ''],
  ['beruf', {}, ''],
])('%s with %j reads "%s"', (key, value, text) => {
  expect(wertText(kriterium(key), wunschwert(key, { [key]: { value, weight: 'egal' } }), katalog)).toBe(text)
})

test.each<[string, Wert]>([
  ['grenzen', ['a', 'b']],
  ['grenzen', []],
  ['bedeutung_sexualitaet', 3],
  ['orientierung', 'queer'],
])('a protected value of %s comes back as it went', (key, wert) => {
  expect(ausText(kriterium(key), alsText(wert))).toEqual(wert)
})

test('without a wish the age is five years younger to ten older', () => {
  expect(alterText(alterVon({}).value)).toBe('−5 / +10 Jahre')
})
