import { schreiben } from '@/platform/speicher/speicher'
import { zuletztLesen, zuletztMerken } from './emojiSpeicher'

const mockLager = new Map<string, string>()
jest.mock('@/platform/speicher/speicher', () => ({
  lesen: async (schluessel: string) => mockLager.get(schluessel) ?? null,
  schreiben: jest.fn(async (schluessel: string, wert: string) => void mockLager.set(schluessel, wert)),
}))

beforeEach(() => mockLager.clear())

test('the newest pick stands first, each once, and the oldest beyond 32 goes', async () => {
  const viele = Array.from({ length: 33 }, (_, i) => String.fromCodePoint(0x1f400 + i))
  // Quick picks don't wait for each other.
  await Promise.all([...viele, '🐅'].map(zuletztMerken))
  const liste = await zuletztLesen()
  expect(liste).toHaveLength(32)
  expect(new Set(liste).size).toBe(32)
  expect(liste.slice(0, 2)).toEqual(['🐅', viele[32]])
  expect(liste).not.toContain(viele[0])
})

test.each(['{kaputt', '"👍"', 'null'])('%s in the store counts as none', async (inhalt) => {
  mockLager.set('velun_emoji_zuletzt', inhalt)
  expect(await zuletztLesen()).toEqual([])
})

test('a full store stops no pick', async () => {
  jest.mocked(schreiben).mockRejectedValueOnce(new Error('voll'))
  await expect(zuletztMerken('👍')).resolves.toBeUndefined()
})
