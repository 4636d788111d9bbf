import { api } from '@/shell/daten/api'
import { felder, loesen } from './aufgabe'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))

test.each([
  [0, '0'],
  [4, '3'],
  [8, '181'],
])('the least answer with %i zero bits', async (bits, loesung) => {
  expect(await loesen('abc', bits)).toBe(loesung)
})

test('a puzzle is used once, no earlier than allowed, and never when run out', async () => {
  jest.useFakeTimers()
  const aufgaben = [
    { aufgabe: 'abc', bits: 4, min_s: 5 },
    { aufgabe: 'alt', gueltig_s: 20 },
    { aufgabe: 'neu' },
    { aufgabe: 'naechste' },
  ]
  jest.mocked(api).mockImplementation(async () => aufgaben.shift())

  let erste: unknown
  felder().then((felder) => {
    erste = felder
  })
  await jest.advanceTimersByTimeAsync(4000)
  expect(erste).toBeUndefined()
  await jest.advanceTimersByTimeAsync(1000)
  expect(erste).toEqual({ aufgabe: 'abc', loesung: '3' })

  await jest.advanceTimersByTimeAsync(6000)
  const zweite = felder()
  await jest.advanceTimersByTimeAsync(0)
  expect(await zweite).toEqual({ aufgabe: 'neu', loesung: '0' })
})
