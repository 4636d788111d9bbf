import { pinDa, pinPruefen, pinVergessen, wartezeit } from './pin'

jest.mock('@/platform/speicher/speicher')

const geht = (konto: string, pin: string, nun?: number) =>
  pinPruefen(konto, pin, nun).then(
    () => 'offen',
    (fehler: Error) => fehler.message,
  )

test('the first PIN is set, later only that one opens, and each account has its own', async () => {
  expect(await geht('lea', '12a4')).toBe('Bitte 4 bis 8 Ziffern.')
  expect(await pinDa('lea')).toBe(false)
  expect([await geht('lea', '1234'), await geht('lea', '1234')]).toEqual(['offen', 'offen'])
  expect(await geht('lea', '4321')).toBe('Falsche PIN.')
  expect(await pinDa('mia')).toBe(false)
  expect(await geht('mia', '4321')).toBe('offen')
  await pinVergessen('lea')
  expect(await geht('lea', '4321')).toBe('offen')
})

test('after five wrong ones the wait grows, also for the right one, and ends with it', async () => {
  await geht('tim', '1234')
  for (let n = 1; n < 5; n++) expect(await geht('tim', '0000', 0)).toBe('Falsche PIN.')
  expect(await geht('tim', '0000', 0)).toContain('0:30')
  expect(await geht('tim', '1234', 20_000)).toContain('0:10')
  expect(await geht('tim', '0000', 31_000)).toContain('1:00')
  expect(await geht('tim', '1234', 92_000)).toBe('offen')
  expect(await geht('tim', '0000', 92_000)).toBe('Falsche PIN.')
  expect([4, 5, 6, 40].map(wartezeit)).toEqual([0, 30_000, 60_000, 3_600_000])
})
