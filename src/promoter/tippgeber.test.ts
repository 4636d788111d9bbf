import { lesen, schreiben } from '@/platform/speicher/speicher'
import { merkenFallsLeer, tippgeberLesen, tippgeberMerken, tippgeberVergessen } from './tippgeber'

jest.mock('@/platform/speicher/speicher')

const TAG = 24 * 3600_000
const JETZT = Date.UTC(2026, 5, 1)

beforeEach(async () => {
  jest.useFakeTimers({ now: JETZT })
  await tippgeberVergessen()
})
afterEach(() => jest.useRealTimers())

test.each([
  [
    { f: 'ab-12', p: 'XY' },
    { art: 'f', code: 'AB12' },
  ],
  [
    { f: '-', p: 'abcdefghijklmno' },
    { art: 'p', code: 'ABCDEFGHIJKL' },
  ],
  [
    { p: 'XY', k: 'wa', fr: '1' },
    { art: 'p', code: 'XY', k: 'wa', fr: true },
  ],
  [
    { p: 'XY', k: 'WA', fr: 'true' },
    { art: 'p', code: 'XY' },
  ],
  [{ f: ['A', 'B'], k: 'wa' }, null],
])('the link %j is remembered as %j', async (link, tippgeber) => {
  tippgeberMerken(link)
  expect(await tippgeberLesen()).toEqual(tippgeber && { ...tippgeber, seit: JETZT })
})

test('a code lasts 30 days, and a newer one only takes its place by a link', async () => {
  await tippgeberMerken({ f: 'LEA' })
  await tippgeberMerken({ f: '' })
  expect(await merkenFallsLeer({ art: 'p', code: 'NOAH', k: 'store' })).toBe(false)
  jest.setSystemTime(JETZT + 30 * TAG)
  expect(await tippgeberLesen()).toMatchObject({ code: 'LEA' })
  jest.setSystemTime(JETZT + 30 * TAG + 1)
  expect(await tippgeberLesen()).toBeNull()
  expect(await merkenFallsLeer({ art: 'p', code: 'NOAH', k: 'store', fr: true })).toBe(true)
  expect(await tippgeberLesen()).toMatchObject({ art: 'p', code: 'NOAH', k: 'store', fr: true })
})

test('a store that fails counts as empty and keeps what it has', async () => {
  await tippgeberMerken({ f: 'LEA' })
  jest.mocked(lesen).mockRejectedValueOnce(new Error('locked'))
  expect(await tippgeberLesen()).toBeNull()
  jest.mocked(schreiben).mockRejectedValueOnce(new Error('full'))
  await tippgeberMerken({ f: 'NOAH' })
  expect(await tippgeberLesen()).toMatchObject({ code: 'LEA' })
})
