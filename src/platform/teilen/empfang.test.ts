import { renderHook, waitFor } from '@testing-library/react-native'
import { getPendingResultAsync } from 'expo-image-picker'
import { ausShareIntent } from '@/chats/teilen/geteilt'
import { kameraOeffnen } from '../kamera/handykamera'
import { useEmpfang } from './empfang'

const mockDateien: unknown[] = []

jest.mock('../speicher/speicher')
jest.mock('expo-image-picker', () => ({
  getPendingResultAsync: jest.fn(),
  // The app ends behind it: no answer ever comes.
  launchCameraAsync: () => new Promise(() => undefined),
}))
jest.mock('expo-file-system', () => {
  class File {
    constructor(wie: object) {
      Object.assign(this, wie)
    }
  }
  class Directory {
    exists = true
    list = () => mockDateien.map((eine) => new File(eine as object))
  }
  return { Directory, File, Paths: {} }
})
jest.mock('expo-share-intent', () => ({ useShareIntent: () => ({ hasShareIntent: false }) }))

const spaeter = Date.now() + 60_000

test.each([
  [
    'Android ended only the screen behind the camera',
    {
      canceled: false as const,
      assets: [{ uri: 'file:///cache/a.jpeg', type: 'image' as const, width: 4, height: 3 }],
    },
    [],
  ],
  [
    'Android ended the whole app',
    null,
    [
      { uri: 'file:///cache/alt.jpeg', size: 9, lastModified: 1 },
      { uri: 'file:///cache/a.jpeg', size: 9, lastModified: spaeter },
      { uri: 'file:///cache/leer.jpeg', size: 0, lastModified: spaeter + 1 },
    ],
  ],
])('a photo comes back as something to share, once, after %s', async (_, gemerkt, dateien) => {
  kameraOeffnen({})
  jest.mocked(getPendingResultAsync).mockResolvedValueOnce(gemerkt).mockResolvedValue(null)
  mockDateien.splice(0, 9, ...dateien)
  const nehmen = jest.fn()
  const nochmal = jest.fn()
  await new Promise((weiter) => setTimeout(weiter))
  await renderHook(() => useEmpfang(nehmen))
  await waitFor(() => expect(nehmen).toHaveBeenCalledTimes(1))
  await renderHook(() => useEmpfang(nochmal))
  expect(ausShareIntent(nehmen.mock.calls[0][0])?.dateien).toEqual([
    { uri: 'file:///cache/a.jpeg', name: 'foto_0.jpg', mime: 'image/jpeg' },
  ])
  expect(nochmal).not.toHaveBeenCalled()
})
