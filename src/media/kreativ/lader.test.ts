import { spracheSetzen } from '@/shell/texte'
import { neuerLader } from './lader'

test('one load serves all; a failure leaves what was there, and is forgotten', async () => {
  jest.useFakeTimers()
  await spracheSetzen('de')
  const holen = jest.fn(async (sprache: string) => sprache)
  const { laden } = neuerLader({ holen, ersatz: (vorher) => vorher ?? 'leer', fehlerMs: 30_000 })
  expect(await Promise.all([laden(), laden()])).toEqual(['de', 'de'])
  expect(holen).toHaveBeenCalledTimes(1)

  holen.mockRejectedValue(new Error('weg'))
  expect(await laden(true)).toBe('de')
  await laden()
  expect(holen).toHaveBeenCalledTimes(2)
  jest.advanceTimersByTime(30_000)
  await laden()
  expect(holen).toHaveBeenCalledTimes(3)

  await spracheSetzen('fr')
  holen.mockImplementation(async (sprache) => sprache)
  expect(await laden()).toBe('fr')
})
