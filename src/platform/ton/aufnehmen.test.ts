import { type AudioRecorder, requestRecordingPermissionsAsync } from 'expo-audio'
import { aufnehmen } from './aufnehmen'

jest.mock('expo-audio', () => ({
  RecordingPresets: {},
  requestRecordingPermissionsAsync: jest.fn(),
  setAudioModeAsync: jest.fn(),
}))

const taten: string[] = []

/** A recorder of which only the order of its calls counts. */
function rekorder(name: string, pegel: (number | undefined)[] = []) {
  const lauf = (tat: string) => async () => void taten.push(`${name} ${tat}`)
  const stand = () => ({ durationMillis: 2500, metering: pegel.shift() })
  return {
    uri: 'file:///a.m4a',
    prepareToRecordAsync: lauf('bereit'),
    record: () => taten.push(`${name} nimmt auf`),
    stop: lauf('hört auf'),
    getStatus: stand,
  } as unknown as AudioRecorder
}

beforeEach(() => {
  jest.useFakeTimers()
  taten.length = 0
  jest.mocked(requestRecordingPermissionsAsync).mockResolvedValue({ granted: true } as never)
})
afterEach(() => jest.useRealTimers())

test('tells how long somebody spoke, and how loud at most', async () => {
  const gemeldet = jest.fn()
  const aufnahme = aufnehmen(rekorder('a', [-40, undefined, -12, -50]), gemeldet)
  expect(await aufnahme.beginn).toBe(true)
  jest.advanceTimersByTime(300)
  expect(gemeldet).toHaveBeenCalledTimes(3)
  expect(await aufnahme.beenden()).toMatchObject({ sekunden: 2.5, spitze: -12 })
  jest.advanceTimersByTime(300)
  expect(gemeldet).toHaveBeenCalledTimes(3)
  // Asked again it gives the same, and stops nothing.
  expect(await aufnahme.beenden()).toMatchObject({ spitze: -12 })
  expect(taten).toEqual(['a bereit', 'a nimmt auf', 'a hört auf'])
})

test('whoever ends it while it still begins leaves no microphone open', async () => {
  const aufnahme = aufnehmen(rekorder('a'), jest.fn())
  expect(await aufnahme.beenden()).toBeUndefined()
  expect(taten).toEqual([])

  const spaeter = aufnehmen(
    { ...rekorder('b'), prepareToRecordAsync: async () => void spaeter.beenden() } as AudioRecorder,
    jest.fn(),
  )
  await spaeter.beginn
  await spaeter.beenden()
  expect(taten).toEqual(['b nimmt auf', 'b hört auf'])
})

test('the microphone has let go before somebody else begins', async () => {
  const erste = aufnehmen(rekorder('a'), jest.fn())
  await erste.beginn
  const zweite = aufnehmen(rekorder('b'), jest.fn())
  await zweite.beginn
  expect(taten).toEqual(['a bereit', 'a nimmt auf', 'a hört auf', 'b bereit', 'b nimmt auf'])
  await zweite.beenden()
})

test('without the permission nothing begins', async () => {
  jest.mocked(requestRecordingPermissionsAsync).mockResolvedValue({ granted: false } as never)
  const aufnahme = aufnehmen(rekorder('a'), jest.fn())
  expect(await aufnahme.beginn).toBe(false)
  expect(await aufnahme.beenden()).toBeUndefined()
  expect(taten).toEqual([])
})
