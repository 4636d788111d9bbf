import type { AudioStatus } from 'expo-audio'
import { wachHalten } from '@/platform/ton/wachHalten'
import { bleibend } from '../wege/bleibend'
import { anhalten, spielen, vorlesen } from './spieler'

const mockTaten: string[] = []
jest.mock('@/platform/ton/wachHalten', () => ({ wachHalten: jest.fn() }))
let mockMelden: (stand: Partial<AudioStatus>) => void
jest.mock('expo-audio', () => ({
  setAudioModeAsync: jest.fn(),
  createAudioPlayer: () => ({
    addListener: (_: string, hoeren: typeof mockMelden) => {
      mockMelden = hoeren
    },
    replace: ({ uri }: { uri: string }) => mockTaten.push(`lädt ${uri}`),
    play: () => mockTaten.push('spielt'),
    pause: () => mockTaten.push('steht'),
    seekTo: async (wo: number) => mockTaten.push(`ab ${wo}`),
    setPlaybackRate: jest.fn(),
  }),
}))

const stand = (neu: Partial<AudioStatus>) =>
  mockMelden({ playing: false, currentTime: 0, duration: 8, ...neu })
const datei = (uri: string) => jest.fn(async () => ({ uri }))
const gleich = () => new Promise(setImmediate)
const seither = () => mockTaten.splice(0)

test('goes on where it was stopped, begins anew after the end, and is fetched once', async () => {
  const holen = datei('a')
  const erstes = spielen('a', holen)
  await gleich()
  stand({ playing: true, currentTime: 3 })
  anhalten()
  await erstes
  expect(seither()).toEqual(['lädt a', 'spielt', 'steht'])
  const zweites = spielen('a', holen)
  await gleich()
  stand({ currentTime: 8, didJustFinish: true })
  await zweites
  expect(seither()).toEqual(['spielt'])
  spielen('a', holen)
  await gleich()
  expect(seither()).toEqual(['ab 0', 'spielt'])
  expect(holen).toHaveBeenCalledTimes(1)
})

test('the one asked for last is heard, however slowly the others come', async () => {
  let da = (_: { uri: string }) => {}
  const langsam = spielen('b', () => new Promise((fertig) => (da = fertig)))
  spielen('c', datei('c'))
  await gleich()
  da({ uri: 'b' })
  await langsam
  expect(seither().filter((tat) => tat !== 'steht')).toEqual(['lädt c', 'spielt'])
})

test('what breaks off says so, and is fetched again the next time', async () => {
  const holen = datei('d')
  const kaputt = vorlesen('d', { uri: 'd' })
  await gleich()
  stand({ error: 'code 4' })
  await expect(kaputt).rejects.toThrow('nicht abspielen')
  spielen('d', holen)
  await gleich()
  expect(holen).toHaveBeenCalled()
})

test('the screen stays on while something plays, and a running call keeps the phone’s sound to itself', async () => {
  const wach = () => jest.mocked(wachHalten).mock.lastCall?.[1]
  const holen = datei('e')
  spielen('e', holen)
  await gleich()
  expect(wach()).toBe(true)
  anhalten()
  expect(wach()).toBe(false)
  const vorbei = bleibend.merken('/anruf')
  await expect(spielen('e', holen)).rejects.toThrow('nach dem Anruf')
  vorbei()
  spielen('e', holen)
  await gleich()
  expect(wach()).toBe(true)
})
