import { act, renderHook } from '@testing-library/react-native'
import { useTun } from './useTun'

test('a second tap does nothing while the first runs; a message stays until the next try', async () => {
  const { result } = await renderHook(useTun)
  let beenden: (fehler?: Error) => void = () => undefined
  const aktion = jest.fn(
    () => new Promise<string>((ja, nein) => (beenden = (fehler) => (fehler ? nein(fehler) : ja('gut')))),
  )
  const tippen = () => act(async () => void result.current.tu(aktion))

  await tippen()
  await tippen()
  expect(aktion).toHaveBeenCalledTimes(1)
  expect(result.current.laeuft).toBe(true)
  await act(async () => beenden(new Error('Kaputt')))
  expect(result.current).toMatchObject({ laeuft: false, fehler: 'Kaputt' })
  await tippen()
  expect(result.current.fehler).toBe('')
})
