import { spracheSetzen } from '@/shell/texte'
import { abPreis, gruppeText, preisText } from './preis'
import { slotBeimErlebnis, slotTag, slotUhr, uhrzeit } from './termin'
import type { Leistung } from './typen'

const leistung = (mit: Partial<Leistung>): Leistung => ({ id: 'a', titel: 'A', preis: 'fest', ...mit })

beforeAll(() => spracheSetzen('de'))

test.each([
  [{ preis_rappen: 0 }, 'CHF 0.00 pro Person'],
  [{ preis_rappen: 950, waehrung: 'EUR', preis_einheit: 'stunde' }, 'EUR 9.50 pro Stunde'],
  [{ preis_rappen: 950, preis_einheit: 'nacht' }, 'CHF 9.50'],
  [{ preis_rappen: null }, 'Preis auf Anfrage'],
  [{ preis_rappen: 100, preis: 'anfrage' }, 'Preis auf Anfrage'],
])('%j costs %s', (mit, text) => expect(preisText(leistung(mit))).toBe(text))

test('the lowest price counts, and none where all are on request', () => {
  const gruppe = leistung({ preis_rappen: 2500, preis_einheit: 'gruppe' })
  expect(abPreis([leistung({ preis_rappen: 9000 }), gruppe, leistung({ preis_rappen: 2500 })])).toBe(
    'ab CHF 25.00 pro Gruppe',
  )
  expect(abPreis([leistung({ preis_rappen: null })])).toBe('')
  expect(gruppeText(leistung({ personen_min: 0, personen_max: 8 }))).toBe('bis 8 Personen')
})

test('a slot shows the clock on the wall, whatever zone the phone is in', () => {
  const slot = { start: '2027-03-28T22:30:00.000Z', start_lokal: '29.03.2027 00:30' }
  expect([slotTag(slot), slotUhr(slot)]).toEqual(['2027-03-29', '00:30'])
  expect([slotTag({ start: slot.start }), slotUhr({})]).toEqual(['2027-03-28', ''])
})

test.each([
  ['2027-03-05T06:00:00Z', true],
  ['2027-03-05T05:59:00Z', false],
  ['2027-03-06T09:00:00Z', true],
  ['2027-03-06T09:01:00Z', false],
])('a slot at %s near an experience from six: %s', (start, nahe) =>
  expect(slotBeimErlebnis({ start }, { start: '2027-03-05 18:00:00' })).toBe(nahe),
)

test.each([
  ['7:30', '07:30'],
  ['19.00', '19:00'],
  ['', ''],
  ['25:99', undefined],
  ['abends', undefined],
])('"%s" as a time of day is %s', (text, zeit) => expect(uhrzeit(text)).toBe(zeit))
