import {
  kanalLoeschen,
  kanalSetzen,
  pushErbitten,
  pushErlaubnis,
  pushToken,
  systemEinstellungen,
} from '@/platform/push/push'
import type { PushErlaubnis } from '@/platform/push/typen'
import { loeschen } from '@/platform/speicher/speicher'
import { api } from '@/shell/daten/api'
import { fragen } from '@/shell/fragen/frage'
import { PUSH_TOKEN } from '@/shell/konto/abmeldung'
import { pushAnmelden, pushFragen, pushLage, pushNachholen } from './geraet'

/** The phone that these tests hold. */
const handy = { erlaubnis: 'an' as PushErlaubnis, kanaele: new Set<string>() }

jest.mock('@/platform/speicher/speicher')
jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/fragen/frage', () => ({ fragen: jest.fn() }))
jest.mock('@/platform/push/push', () => ({
  pushErlaubnis: jest.fn(),
  pushErbitten: jest.fn(),
  pushToken: jest.fn(async () => 'ExponentPushToken[abc123]'),
  systemEinstellungen: jest.fn(),
  knoepfeSetzen: jest.fn(),
  hatKanal: async () => true,
  kanalSetzen: jest.fn(),
  kanalLoeschen: jest.fn(),
}))

beforeEach(() => {
  jest.clearAllMocks()
  handy.kanaele = new Set(['anrufe', 'nachrichten', 'gruppen'])
  jest.mocked(kanalSetzen).mockImplementation(async ({ id }) => void handy.kanaele.add(id))
  jest.mocked(kanalLoeschen).mockImplementation(async (id) => void handy.kanaele.delete(id))
  jest.mocked(pushErlaubnis).mockImplementation(async () => handy.erlaubnis)
  jest.mocked(pushErbitten).mockImplementation(async () => {
    handy.erlaubnis = 'an'
    return true
  })
})

test('a phone that no service can reach says so, until it can', async () => {
  jest.spyOn(console, 'warn').mockReturnValue()
  jest.mocked(api).mockResolvedValue({})
  handy.erlaubnis = 'an'
  jest.mocked(pushToken).mockRejectedValueOnce(new Error('Did you configure `googleServicesFile`?'))
  expect([await pushAnmelden(), await pushLage()]).toEqual([false, 'unerreicht'])
  expect([await pushAnmelden(), await pushLage()]).toEqual([true, 'an'])
})

test('switched on in the system’s settings, notifications come without a new start', async () => {
  jest.mocked(api).mockResolvedValue({})
  await loeschen(PUSH_TOKEN)
  handy.erlaubnis = 'aus'
  await pushNachholen()
  expect(wege()).toEqual([])
  handy.erlaubnis = 'an'
  await Promise.all([pushNachholen(), pushNachholen()])
  expect(wege()).toEqual(['/me/push/einstellungen', '/me/push/token'])
  await pushNachholen()
  expect([wege().length, await pushLage()]).toEqual([2, 'an'])
})

const wege = () => jest.mocked(api).mock.calls.map(([weg]) => weg)

test('a phone has the channels that sound as the member wants, also when that can’t be learned the next time', async () => {
  handy.erlaubnis = 'an'
  const still = [
    'allgemein',
    'anruf_klingeln',
    'erlebnisse',
    'gruppen_leise',
    'nachrichten_leise',
    'snaps_status',
  ]
  jest.mocked(api).mockResolvedValue({ kategorien: { ton: false, vibration: true } })
  expect(await pushAnmelden()).toBe(true)
  expect([...handy.kanaele].sort()).toEqual(still)

  jest.mocked(api).mockRejectedValueOnce(new Error('Keine Verbindung'))
  expect(await pushAnmelden()).toBe(true)
  expect([...handy.kanaele].sort()).toEqual(still)
})

test('the app asks by itself once, after that only whoever taps; what the system refuses, its settings allow', async () => {
  handy.erlaubnis = 'fragen'
  jest.mocked(fragen).mockResolvedValueOnce({ wahl: 'nein', text: '' })
  expect([await pushFragen(), await pushFragen()]).toEqual([false, false])
  expect(fragen).toHaveBeenCalledTimes(1)
  expect(pushErbitten).not.toHaveBeenCalled()

  handy.erlaubnis = 'aus'
  expect([await pushFragen(), await pushFragen(true)]).toEqual([false, false])
  expect(systemEinstellungen).toHaveBeenCalledTimes(1)

  handy.erlaubnis = 'fragen'
  jest.mocked(fragen).mockResolvedValueOnce({ wahl: 'ja', text: '' })
  expect(await pushFragen(true)).toBe(true)
  expect(wege()).toContain('/me/push/token')
})

test('where there is nothing to allow, nothing is asked and the back end not called', async () => {
  handy.erlaubnis = 'geraet'
  expect([await pushAnmelden(), await pushFragen(true)]).toEqual([false, false])
  expect([wege(), jest.mocked(fragen).mock.calls]).toEqual([[], []])
})
