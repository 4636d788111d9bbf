import type { Signale } from '../typen'
import type { Steuernachricht } from '../verbindung/verbindung'
import { neuerAnruf } from './neuerAnruf'

let gesagt: (nachricht: Steuernachricht) => void

const mockRuftonAus = jest.fn()
jest.mock('@/platform/anruf/rufton', () => ({ rufton: () => mockRuftonAus }))
jest.mock('../geraet/neuesGeraet', () => ({
  neuesGeraet: () => ({
    stand: () => ({ bild: {} }),
    oeffnen: async () => true,
    verbinden(mit: { gesagt: typeof gesagt }) {
      gesagt = mit.gesagt
      return { stand: {}, sagen: () => undefined, anbieten: () => undefined }
    },
    schliessen: () => undefined,
    weg: () => '',
  }),
}))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => {
  jest.clearAllTimers()
  jest.useRealTimers()
})

const vergehen = (ms = 100) => jest.advanceTimersByTimeAsync(ms)

/** A call that runs, and has become the call of several that the back end names, if any. */
async function laufender(gruppe?: string, ich = false) {
  const lage: Signale = { stand: { status: 'angenommen' }, signale: [] }
  const post = {
    holen: async () => lage,
    gruppe: async () => gruppe,
    beenden: async () => undefined,
  }
  const anruf = neuerAnruf({ ice: [], video: true, name: 'Mia', uid: 'mia', ich }, post as never)
  await vergehen()
  return { anruf, lage }
}

test.each([
  ['the one that the back end names', 'g1', { id: 'g1', kamera: true }],
  ['another one', 'g2', undefined],
  ['one where there is none', undefined, undefined],
])('the other device leads into a call of several: %s', async (_, gruppe, wohin) => {
  const { anruf } = await laufender(gruppe)
  gesagt({ gruppe: 'g1' })
  await vergehen()
  expect([anruf.stand().phase, anruf.stand().gruppe]).toEqual([wohin ? 'vorbei' : 'verbindet', wohin])
})

test('whoever did not hear of it finds it once the call of two is over', async () => {
  const { anruf, lage } = await laufender('g1')
  lage.stand.status = 'beendet'
  await vergehen(2000)
  expect(anruf.stand()).toMatchObject({ phase: 'vorbei', gruppe: { id: 'g1' } })
})

test('only what ends a call ends it: another back end may say more of one that rings, or nothing', async () => {
  const { anruf, lage } = await laufender()
  for (const status of [undefined, 'klingelt', 'laeuft']) {
    lage.stand.status = status as never
    await vergehen(2000)
    expect(anruf.stand().phase).toBe('verbindet')
  }
  lage.stand.status = 'verpasst'
  await vergehen(2000)
  expect(anruf.stand()).toMatchObject({ phase: 'vorbei', ende: 'verpasst' })
})

test('the tone that a caller hears ends as the other accepts, and its player is let go once', async () => {
  const { anruf } = await laufender(undefined, true)
  await vergehen(1000)
  expect([anruf.stand().phase, mockRuftonAus.mock.calls.length]).toEqual(['verbindet', 1])
  anruf.auflegen()
  expect(mockRuftonAus).toHaveBeenCalledTimes(1)
})
