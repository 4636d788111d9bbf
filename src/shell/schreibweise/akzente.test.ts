import { ohneAkzenttuerme } from './akzente'

test('letters keep what they bear, towers of thousands don’t', () => {
  const worte = 'Việt שָׁלוֹם दोस्ती'.normalize('NFD')
  expect(ohneAkzenttuerme(worte)).toBe(worte)
  expect(ohneAkzenttuerme(`a${'\u0301'.repeat(65_000)}b`)).toBe(`a${'\u0301'.repeat(8)}b`)
})
