import { act, renderHook } from '@testing-library/react-native'
import { useReihe } from './useReihe'

let zurueck = () => {}
jest.mock('@/platform/sichtbar', () => ({
  beiSicht: (melden: (da: boolean) => void) => {
    mockZurueck(() => melden(true))
    return () => mockZurueck(() => {})
  },
}))
function mockZurueck(neu: () => void) {
  zurueck = neu
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const leute = ['Anna', 'Ben', 'Cora'].map((name, n) => ({ name, nummer: `+4179111110${n}` }))

async function reihe() {
  const eingeladen: string[] = []
  const { result, unmount } = await renderHook(() => useReihe(({ name }) => void eingeladen.push(name)))
  const wieder = () => act(async () => zurueck())
  const warten = (ms: number) => act(async () => jest.advanceTimersByTime(ms))
  await act(async () => result.current.starten(leute, 'whatsapp'))
  return { eingeladen, result, unmount, wieder, warten }
}

test('each return opens the next, until all are invited', async () => {
  const { eingeladen, result, wieder, warten } = await reihe()
  expect(result.current.rest?.map(({ name }) => name)).toEqual(['Ben', 'Cora'])
  await wieder()
  await warten(699)
  expect(eingeladen).toEqual(['Anna'])
  await warten(1)
  await wieder()
  await warten(700)
  expect(eingeladen).toEqual(['Anna', 'Ben', 'Cora'])
  expect(result.current.rest).toBeUndefined()
  await wieder()
  await warten(5000)
  expect(eingeladen).toHaveLength(3)
})

test('a tap during the wait opens the next once, a stop or leaving nobody', async () => {
  const { eingeladen, result, unmount, wieder, warten } = await reihe()
  await wieder()
  await act(async () => result.current.naechster())
  await warten(5000)
  expect(eingeladen).toEqual(['Anna', 'Ben'])
  await act(async () => result.current.stoppen())
  await wieder()
  await warten(5000)
  expect(eingeladen).toHaveLength(2)

  await act(async () => result.current.starten(leute, 'sms'))
  await wieder()
  await unmount()
  await warten(5000)
  expect(eingeladen).toHaveLength(3)
})
