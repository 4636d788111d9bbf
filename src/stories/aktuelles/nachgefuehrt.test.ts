import { nachgefuehrt } from './nachgefuehrt'

test('who was kept out on another device meanwhile stays out, and what was changed here holds', () => {
  const vorher = { modus: 'kontakte', ausser: ['mia', 'tim'], nur: ['eva'] } as const
  const hier = { ...vorher, ausser: ['mia', 'luca'] }
  const dort = { modus: 'ausser', ausser: ['mia', 'tim', 'noah'], nur: [] } as const
  expect(nachgefuehrt(vorher, hier, dort)).toEqual({
    modus: 'ausser',
    ausser: ['mia', 'noah', 'luca'],
    nur: [],
  })
  expect(nachgefuehrt(vorher, { ...hier, modus: 'nur' }, dort).modus).toBe('nur')
})
