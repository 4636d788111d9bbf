import { datumAus, geburtstagFehler } from './geburtstag'

const JETZT = Date.parse('2026-11-20T12:00')

test.each([
  ['1', '2', '2000', '2000-02-01', ''],
  ['1', '2', '200', undefined, 'Bitte Tag'],
  ['', '2', '2000', undefined, 'Bitte Tag'],
  ['1', '13', '2000', '2000-13-01', 'Bitte Tag'],
  ['0', '1', '2000', '2000-01-00', 'Bitte Tag'],
  ['20', '11', '1916', '1916-11-20', ''],
  ['20', '11', '1914', '1914-11-20', 'Das Jahr'],
])('%s. %s. %s is %s, answered by "%s"', (tag, monat, jahr, datum, fehler) => {
  expect(datumAus({ tag, monat, jahr })).toBe(datum)
  expect(geburtstagFehler({ tag, monat, jahr }, JETZT).slice(0, fehler.length || undefined)).toBe(fehler)
})
