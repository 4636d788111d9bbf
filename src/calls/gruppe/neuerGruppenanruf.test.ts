import { aufnehmen } from '@/platform/anruf/medien'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import type { GruppenanrufDrin, GruppenanrufStand, Gruppensignal, Gruppensignale, Teilnehmer } from '../typen'
import { verbinden } from '../verbindung/verbindung'
import { neuerGruppenanruf } from './neuerGruppenanruf'
import { reihen } from './reihen'

jest.mock('@/platform/anruf/medien', () => ({
  erlaubnis: async () => ({ mikro: true, kamera: true }),
  aufnehmen: jest.fn(),
}))
jest.mock('@/platform/anruf/bruecke', () => ({
  audioModus: () => undefined,
  audioWegeHoeren: () => () => undefined,
  beimSchliessen: () => () => undefined,
  dienstStarten: async () => undefined,
  dienstStoppen: async () => undefined,
}))
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async () => undefined,
  deactivateKeepAwake: () => undefined,
}))
jest.mock('@/shell/ton/spieler', () => ({ anhalten: () => undefined }))
jest.mock('../geraet/netzBeobachten', () => ({ netzBeobachten: () => () => undefined }))
jest.mock('../verbindung/verbindung', () => ({ verbinden: jest.fn() }))

const spur = { stop: jest.fn() }

beforeEach(() => {
  jest.useFakeTimers()
  spur.stop.mockClear()
  jest.mocked(aufnehmen).mockResolvedValue({ getTracks: () => [spur] } as never)
  jest.mocked(verbinden).mockImplementation(
    () =>
      ({
        stand: {},
        anbieten: jest.fn(),
        empfangen: jest.fn(),
        schliessen: jest.fn(),
        grenzen: jest.fn(),
        eigenesSagen: jest.fn(),
        messen: async () => undefined,
      }) as never,
  )
})
afterEach(() => {
  jest.clearAllTimers()
  jest.useRealTimers()
  jest.mocked(verbinden).mockClear()
})

const einer = (user_id: string, kennung: string): Teilnehmer => ({
  user_id,
  kennung,
  name: user_id,
  status: 'drin',
  ich: user_id === '5',
})
const signal = (id: number, von: string, von_kennung: string): Gruppensignal => ({
  ...{ id, von, von_kennung },
  ...{ art: 'ice', daten: `${id}` },
})

/** The member "5" joins those that `leute` names; they say what `gesagt` holds. */
function runde(...leute: Teilnehmer[]) {
  const lage = {
    leute: [einer('5', 'meine'), ...leute],
    gesagt: [] as Gruppensignal[],
    raus: false,
    modus: 'mesh' as GruppenanrufStand['modus'],
    kennung: 'meine' as string | undefined,
  }
  const stand = { status: 'laeuft', drin: 2, video: false } as const
  const post = {
    beitreten: jest.fn(async (): Promise<GruppenanrufDrin> => {
      lage.raus = false
      return { ...stand, modus: lage.modus, kennung: 'meine', teilnehmer: lage.leute }
    }),
    senden: () => async () => undefined,
    holen: jest.fn(async (_nach: number): Promise<Gruppensignale> => {
      if (lage.raus) throw new ApiFehler(403, 'Du bist nicht mehr in diesem Anruf.')
      return {
        stand: { ...stand, modus: lage.modus, teilnehmer: lage.leute },
        kennung: lage.kennung,
        signale: lage.gesagt.splice(0),
      }
    }),
    verlassen: jest.fn(async () => undefined),
    berichten: async () => undefined,
  }
  const anruf = neuerGruppenanruf({ video: false }, post)
  const leitungen = () => jest.mocked(verbinden).mock.results.map(({ value }) => value)
  return { lage, post, anruf, leitungen }
}

const vergehen = (ms = 1000) => jest.advanceTimersByTimeAsync(ms)

test('of each pair the one offers whose id comes first as a text; who joins anew is a new pair', async () => {
  const { lage, post, leitungen } = runde(einer('10', 'a'), einer('9', 'b'))
  await vergehen()
  const [zehn, neun] = leitungen()
  expect([zehn.anbieten, neun.anbieten].map((eines) => eines.mock.calls.length)).toEqual([0, 1])

  lage.leute = [einer('5', 'meine'), einer('9', 'c')]
  lage.gesagt = [signal(7, '9', 'c'), signal(8, '9', 'b'), signal(9, '10', 'a')]
  await vergehen()
  const neu = leitungen()[2]
  expect([zehn, neun].map(({ schliessen }) => schliessen.mock.calls.length)).toEqual([1, 1])
  // What was said in an earlier time is dropped, and not asked for again.
  expect(neu.empfangen.mock.calls).toMatchObject([[{ id: 7 }]])
  expect([zehn, neun].flatMap(({ empfangen }) => empfangen.mock.calls)).toEqual([])
  await vergehen()
  expect(post.holen).toHaveBeenLastCalledWith(9)
})

test('whoever was without a line for too long joins anew', async () => {
  const { lage, post, anruf, leitungen } = runde(einer('9', 'a'))
  await vergehen()
  lage.raus = true
  post.beitreten.mockRejectedValueOnce(new ApiFehler(0, 'Keine Verbindung'))
  await vergehen(3000)
  expect(post.beitreten).toHaveBeenCalledTimes(3)
  expect([leitungen()[0].schliessen.mock.calls.length, leitungen().length]).toEqual([1, 2])
  expect(anruf.stand().phase).toBe('laeuft')
})

test('a call that grows too large goes on on the website; whoever names no other device goes on here', async () => {
  const { lage, post, anruf } = runde(einer('9', 'a'))
  lage.kennung = undefined
  await vergehen()
  expect(anruf.stand().phase).toBe('laeuft')
  lage.modus = 'sfu'
  await vergehen()
  expect(anruf.stand()).toMatchObject({ phase: 'vorbei', website: { kamera: false } })
  anruf.verlassen()
  // The member is still in it.
  expect(post.verlassen).not.toHaveBeenCalled()
})

test('who calls is in it while the phone still asks for the microphone; without one nobody stays in', async () => {
  const erlaubt = Promise.withResolvers<never>()
  jest.mocked(aufnehmen).mockReturnValue(erlaubt.promise)
  const { post, leitungen } = runde(einer('9', 'a'))
  await vergehen()
  // What the others say meanwhile waits.
  expect([post.beitreten, post.holen].map(({ mock }) => mock.calls.length)).toEqual([1, 0])
  expect(leitungen()).toEqual([])
  erlaubt.resolve({ getTracks: () => [spur] } as never)
  await vergehen()
  expect([post.holen.mock.calls.length > 0, leitungen().length]).toEqual([true, 1])

  jest.mocked(aufnehmen).mockRejectedValue(new Error('NotAllowedError'))
  const ohne = runde()
  await vergehen()
  expect(ohne.post.verlassen.mock.calls).toEqual([['meine']])
  expect(ohne.anruf.stand().ende).toMatch(/Mikrofon/)
})

test('a join that outlives its screen leaves again', async () => {
  const { anruf, post } = runde()
  anruf.verlassen()
  await vergehen()
  expect(post.verlassen).toHaveBeenLastCalledWith('meine')

  const erlaubt = Promise.withResolvers<never>()
  jest.mocked(aufnehmen).mockReturnValue(erlaubt.promise)
  const zweite = runde()
  await vergehen()
  zweite.anruf.verlassen()
  erlaubt.resolve({ getTracks: () => [spur] } as never)
  await vergehen()
  expect(spur.stop).toHaveBeenCalled()
  expect([post, zweite.post].flatMap(({ holen }) => holen.mock.calls)).toEqual([])
})

test('a second call on the device hangs up the first', async () => {
  const erster = runde()
  await vergehen()
  runde()
  await vergehen()
  expect(erster.anruf.stand().phase).toBe('vorbei')
  expect(erster.post.verlassen).toHaveBeenCalledWith('meine')
})

test.each([
  [1, [1]],
  [2, [1, 1]],
  [3, [2, 1]],
  [4, [2, 2]],
])('%i faces stand in rows of %j', (n, breiten) => {
  expect(reihen(Array(n).fill(0)).map((reihe) => reihe.length)).toEqual(breiten)
})
