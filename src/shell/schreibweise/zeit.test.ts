import { spracheSetzen } from '../texte'
import { alsDatum, datumText, kurz, tag, tagText, uhr, vor, wann } from './zeit'

beforeAll(() => spracheSetzen('de'))
beforeEach(() => void jest.useFakeTimers())

const um = (jetzt: string) => jest.setSystemTime(new Date(jetzt))

test.each([
  ['2024-03-05 14:05:00', '2024-03-05T14:05:00.000Z'],
  ['2024-03-05T14:05:00.123456', '2024-03-05T14:05:00.123Z'],
  ['2024-03-05T14:05:00Z', '2024-03-05T14:05:00.000Z'],
  ['2024-03-05T16:05:00+02:00', '2024-03-05T14:05:00.000Z'],
  ['2024-03-05', undefined],
  ['gestern um 5', undefined],
  ['', undefined],
  [null, undefined],
])('%p is the moment %p', (text, moment) => {
  expect(alsDatum(text)?.toISOString()).toBe(moment)
})

test('what has no time is written as nothing', () => {
  expect([uhr, wann, tag, tagText, kurz, vor].map((schreiben) => schreiben('kaputt')).join('')).toBe('')
})

// Zurich leaves 2 a.m. out on 31 March 2024 and has it twice on 27 October.
test.each([
  ['2024-03-31 00:59:00', 'So., 31.03. 01:59'],
  ['2024-03-31 01:00:00', 'So., 31.03. 03:00'],
  ['2024-10-27 00:30:00', 'So., 27.10. 02:30'],
  ['2024-10-27 01:30:00', 'So., 27.10. 02:30'],
])('%s UTC is %s in Zurich', (text, geschrieben) => {
  expect(wann(text)).toBe(geschrieben)
})

test.each([
  ['2024-03-05T08:00Z', '2024-03-04 23:30:00', 'Heute'],
  ['2024-03-05T08:00Z', '2024-03-04 22:30:00', 'Gestern'],
  ['2024-03-05T08:00Z', '2024-03-03 22:30:00', '3. März'],
  ['2024-01-01T08:00Z', '2023-12-31 12:00:00', 'Gestern'],
  ['2024-01-02T08:00Z', '2023-12-31 12:00:00', '31. Dezember 2023'],
  // Ten past midnight, after a day of 23 hours and after one of 25.
  ['2024-03-31T22:10Z', '2024-03-30 23:30:00', 'Gestern'],
  ['2024-10-27T23:10Z', '2024-10-26 22:30:00', 'Gestern'],
])('at %s a message of %s stands under %s', (jetzt, text, ueberschrift) => {
  um(jetzt)
  expect(tagText(text)).toBe(ueberschrift)
})

test('a list shows the time of day today, else the date', () => {
  um('2024-03-05T08:00Z')
  expect([kurz('2024-03-04 23:30:00'), kurz('2024-03-04 22:30:00')]).toEqual(['00:30', '04.03.'])
})

test.each([
  [-600, 'gerade eben'],
  [29, 'gerade eben'],
  [30, 'vor 1 Min.'],
  [59 * 60 + 29, 'vor 59 Min.'],
  [59 * 60 + 30, 'vor 1 Std.'],
  [90 * 60, 'vor 2 Std.'],
  [48 * 3600, 'vor 48 Std.'],
])('%i seconds ago reads %p', (sekunden, text) => {
  um('2024-03-05T08:00Z')
  expect(vor(new Date(Date.now() - sekunden * 1000).toISOString())).toBe(text)
})

test.each([
  ['2027-03-05', '05.03.2027'],
  ['2027-03-05 23:10:00', '05.03.2027'],
  [undefined, ''],
  ['bald', ''],
])('the day %p is "%s"', (tag, text) => {
  expect(datumText(tag)).toBe(text)
})
