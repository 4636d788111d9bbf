import { zuJungFuer } from './alterKlaeren'
import { datumAus, geburtstagFehler } from './geburtstag'

jest.mock('@/platform/speicher/speicher')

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

test('whoever has said that they are too young doesn’t get in with another year, unless by another address', async () => {
  const jahr = new Date().getFullYear()
  const jung = { tag: '31', monat: '12', jahr: String(jahr - 14) }
  const alt = { ...jung, jahr: '1990' }
  expect(await zuJungFuer(alt, 'eva@velun.example')).toBe('')
  expect(await zuJungFuer(jung, 'eva@velun.example', '0791111101')).toContain(String(jahr + 4))
  expect(await zuJungFuer(alt, 'eva@velun.example')).toContain(String(jahr + 4))
  expect(await zuJungFuer(alt, 'neu@velun.example', '0791111101')).not.toBe('')
  expect(await zuJungFuer(alt, 'mutter@velun.example', '0791111102')).toBe('')
  // Another form asks for no birthday.
  expect([await zuJungFuer(undefined, '+41791111101'), await zuJungFuer(undefined, '0791111102')]).toEqual([
    expect.stringContaining(String(jahr + 4)),
    '',
  ])
})
