import { nichtMehrOrten } from '@/platform/standort/hintergrund'
import { darfOrten, type Stelle, stelle } from '@/platform/standort/stelle'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { serverZeit } from '@/shell/schreibweise/serverZeit'
import { liveMelden, liveNeuLaden } from './liveMelden'

let mockAufgabe: (stelle?: Stelle) => Promise<void>
jest.mock('@/platform/standort/hintergrund', () => ({
  imHintergrund: (_: string, melden: typeof mockAufgabe) => {
    mockAufgabe = melden
  },
  kannHintergrund: async () => true,
  nichtMehrOrten: jest.fn(async () => undefined),
}))
jest.mock('@/platform/standort/stelle', () => ({ darfOrten: jest.fn(async () => true), stelle: jest.fn() }))
jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/konto/token', () => ({ tokenLesen: async () => 'geheim' }))

const HIER: Stelle = { lat: 47, lng: 8, genauigkeit: 1000 }
const bis = (ms: number) => serverZeit(Date.now() + ms)
const laeuft = { id: 'a', bis: bis(60_000) }
const auch = { id: 'b', bis: bis(60_000) }
const fehler = (status: number) => new ApiFehler(status, 'Nein')

/** What the back end answers: the list, or its refusal, and to the reports those that are over. */
function backend(liste: object[] | ApiFehler, vorbei: string[] = []) {
  jest.mocked(api).mockImplementation(async (weg) => {
    if (weg !== '/me/chat-live') {
      if (vorbei.some((id) => weg.includes(`/${id}/`))) throw fehler(410)
      return {}
    }
    if (liste instanceof ApiFehler) throw liste
    return { live: liste }
  })
}
const gemeldet = () => jest.mocked(api).mock.calls.filter(([weg]) => weg.endsWith('standort')).length

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(stelle).mockResolvedValue(HIER)
  jest.mocked(darfOrten).mockResolvedValue(true)
  liveNeuLaden()
})

test.each([
  ['one of two has ended', [laeuft, auch], ['a'], HIER, 2, false],
  ['both have ended', [laeuft, auch], ['a', 'b'], HIER, 2, true],
  ['their time is up', [{ id: 'a', bis: bis(-1) }], [], HIER, 0, true],
  ['the place is not sure enough', [laeuft], [], { ...HIER, genauigkeit: 1001 }, 0, false],
  ['the device knows no place', [laeuft], [], undefined, 0, false],
  ['the line is dead', fehler(0), [], HIER, 0, false],
  ['the back end fails', fehler(500), [], HIER, 0, false],
  ['the sign-in is over', fehler(403), [], HIER, 0, true],
] as const)('in the background, when %s', async (_, liste, vorbei, da, meldungen, stoppt) => {
  backend(liste as object[] | ApiFehler, [...vorbei])
  await mockAufgabe(da)
  expect([gemeldet(), jest.mocked(nichtMehrOrten).mock.calls.length > 0]).toEqual([meldungen, stoppt])
})

test('an open app reports until a share is over, and looks for no place without one', async () => {
  backend([laeuft, auch], ['a'])
  await liveMelden()
  await liveMelden()
  expect(gemeldet()).toBe(3)
  backend([])
  liveNeuLaden()
  await liveMelden()
  expect(stelle).toHaveBeenCalledTimes(2)
  expect(nichtMehrOrten).toHaveBeenCalled()
})

test('the list of an account that has signed out is of no use to the next', async () => {
  backend([laeuft])
  const alte = liveMelden()
  liveNeuLaden()
  await alte
  expect(gemeldet()).toBe(0)
})
