import { neueLeitung } from '@/platform/anruf/medien'
import type { Signalart } from '../typen'
import { type Verbindung, verbinden } from './verbindung'

/**
 * An engine that connects as browsers do: two are connected once each has taken the other's latest description and one
 * of its candidates. What belongs to an earlier start is of no use.
 */
class Leitung {
  static alle = new Map<string, Leitung>()
  static dicht = false

  name = `pc${Leitung.alle.size}`
  start = 0
  signalingState = 'stable'
  connectionState = 'new'
  localDescription: { sdp: string } | null = null
  remoteDescription: { sdp: string } | null = null
  gefunden = ''
  transceiver: { sender: { track: unknown }; receiver: { track: { kind: string } }; direction: string }[] = []
  onconnectionstatechange = () => undefined as unknown
  onicecandidate = (_: unknown) => undefined as unknown

  constructor() {
    Leitung.alle.set(this.name, this)
  }
  addTransceiver(was: { kind: string } | string) {
    const kind = typeof was === 'string' ? was : was.kind
    const sender = {
      track: typeof was === 'string' ? null : was,
      getParameters: () => ({}),
      setParameters: async () => undefined,
      async replaceTrack(track: null) {
        this.track = track
      },
    }
    const neuer = { sender, receiver: { track: { kind } }, direction: 'sendrecv' }
    this.transceiver.push(neuer)
    return neuer
  }
  getTransceivers = () => this.transceiver
  createDataChannel = () => ({ readyState: 'connecting' })
  async createOffer({ iceRestart }: { iceRestart: boolean }) {
    if (iceRestart || !this.start) this.start++
    return { type: 'offer', sdp: `${this.name} ${this.start}` }
  }
  async createAnswer() {
    return { type: 'answer', sdp: `${this.name} ${this.start}` }
  }
  async setLocalDescription({ type, sdp }: { type: string; sdp: string }) {
    this.localDescription = { sdp }
    this.signalingState = type === 'offer' ? 'have-local-offer' : 'stable'
    setTimeout(() => this.onicecandidate({ candidate: { toJSON: () => ({ candidate: sdp }) } }), 5)
    this.pruefen()
  }
  async setRemoteDescription({ type, sdp }: { type: string; sdp: string }) {
    if (type === 'answer' && this.signalingState !== 'have-local-offer') throw new Error('wrong state')
    if (type === 'offer') {
      if (!this.transceiver.length) for (const kind of ['audio', 'video']) this.addTransceiver(kind)
      // An offer that starts anew is answered by a new start.
      if (this.remoteDescription?.sdp !== sdp) this.start++
    }
    this.remoteDescription = { sdp }
    this.signalingState = type === 'offer' ? 'have-remote-offer' : 'stable'
    this.pruefen()
  }
  async addIceCandidate({ candidate }: { candidate: string }) {
    if (!this.remoteDescription) throw new Error('too early')
    if (candidate === this.remoteDescription.sdp) this.gefunden = candidate
    this.pruefen()
  }
  pruefen() {
    const drueben = Leitung.alle.get(this.remoteDescription?.sdp.split(' ')[0] ?? '')
    const passt = (a: Leitung, b: Leitung) =>
      a.signalingState === 'stable' &&
      a.gefunden !== '' &&
      a.gefunden === a.remoteDescription?.sdp &&
      a.gefunden === b.localDescription?.sdp
    if (!drueben || Leitung.dicht || !passt(this, drueben) || !passt(drueben, this)) return
    for (const eine of [this, drueben]) eine.wird('connected')
  }
  wird(neu: string) {
    if (this.connectionState === neu || this.connectionState === 'closed') return
    this.connectionState = neu
    this.onconnectionstatechange()
  }
  close() {
    this.connectionState = 'closed'
  }
}

jest.mock('@/platform/anruf/medien', () => ({
  codecs: () => [],
  neueLeitung: jest.fn(),
  neuerStrom: () => ({ getTracks: () => [] }),
}))

beforeEach(() => {
  jest.mocked(neueLeitung).mockImplementation(() => new Leitung() as never)
})

afterEach(() => {
  jest.useRealTimers()
  Leitung.alle.clear()
  Leitung.dicht = false
})

/** Two devices on a wire that brings everything in order, yet late, and some of it twice; without a line it waits. */
function zwei({ traege = 0, doppelt = false } = {}) {
  jest.useFakeTimers()
  const kaesten: { art: Signalart; daten: string }[][] = [[], []]
  const netz = { da: true }
  const neustarts: number[] = []
  const ton = { kind: 'audio' }
  const neue = (ich: 0 | 1) =>
    verbinden({
      ice: [],
      bietet: ich === 0,
      strom: { getAudioTracks: () => [ton] } as never,
      bild: () => undefined,
      lage: () => ({ netz: 'wlan', personen: 2 }),
      eigenes: () => ({ video: false, nurTon: false, spar: false }),
      melden: () => undefined,
      neustart: () => void neustarts.push(ich),
      async senden(art, daten) {
        do await new Promise((weiter) => setTimeout(weiter, traege))
        while (!netz.da)
        const signal = { art, daten: JSON.stringify(daten) }
        kaesten[1 - ich]?.push(...(doppelt ? [signal, signal] : [signal]))
      },
    })
  const seiten: [Verbindung, Verbindung] = [neue(0), neue(1)]
  setInterval(() => {
    if (!netz.da) return
    seiten.forEach((seite, i) => {
      for (const signal of kaesten[i]?.splice(0) ?? []) void seite.empfangen(signal)
    })
  }, 300)
  const leitungen = [...Leitung.alle.values()]
  const verbunden = () => seiten.map(({ stand }) => stand.verbunden)
  const trennen = (wie: string) => {
    for (const eine of leitungen) eine.wird(wie)
  }
  return { seiten, netz, leitungen, verbunden, trennen, neustarts }
}

const vergehen = (ms: number) => jest.advanceTimersByTimeAsync(ms)

test.each([
  ['a good wire', {}],
  ['a slow one', { traege: 900 }],
  ['one that brings things twice', { doppelt: true }],
])('the caller offers, the other answers, and on %s they find each other', async (_, draht) => {
  const { seiten, verbunden, leitungen } = zwei(draht)
  void seiten[0].anbieten()
  await vergehen(8000)
  expect(verbunden()).toEqual([true, true])
  // Both send their sound, and have agreed on a place for the picture.
  for (const { transceiver } of leitungen) {
    expect(transceiver.map(({ sender, receiver }) => [receiver.track.kind, sender.track !== null])).toEqual([
      ['audio', true],
      ['video', false],
    ])
  }
  expect(seiten.map(({ stand }) => stand.fehler)).toEqual(['', ''])
})

test('a gap of a second is none; a longer one is told, and a new start closes it', async () => {
  const { seiten, verbunden, trennen, neustarts } = zwei()
  void seiten[0].anbieten()
  await vergehen(3000)
  trennen('disconnected')
  await vergehen(1000)
  expect(seiten[0].stand.unterbrochen).toBe(false)
  trennen('connected')
  await vergehen(5000)
  expect([seiten[0].stand.unterbrochen, neustarts]).toEqual([false, []])

  trennen('disconnected')
  await vergehen(1300)
  expect(seiten.map(({ stand }) => stand.unterbrochen)).toEqual([true, true])
  await vergehen(6000)
  expect(verbunden()).toEqual([true, true])
  expect(seiten.map(({ stand }) => stand.unterbrochen)).toEqual([false, false])
})

test('a change of network that the old way outlives is no gap', async () => {
  const { seiten, verbunden, neustarts } = zwei()
  void seiten[0].anbieten()
  await vergehen(5000)
  for (const wer of [0, 1, 1] as const) {
    seiten[wer].neuVerbinden('netz')
    expect(seiten.map(({ stand }) => stand.unterbrochen)).toEqual([false, false])
    await vergehen(5000)
  }
  // Who doesn't offer asks the other for it.
  expect(neustarts).toEqual([0, 1, 0, 1, 0])
  expect([...verbunden(), ...seiten.map(({ stand }) => stand.unterbrochen)]).toEqual([
    true,
    true,
    false,
    false,
  ])
})

test('a minute without any line costs a hint, and no call', async () => {
  const { seiten, netz, verbunden, trennen } = zwei({ traege: 200 })
  void seiten[0].anbieten()
  await vergehen(5000)
  netz.da = false
  Leitung.dicht = true
  for (const wie of ['disconnected', 'failed', 'connecting', 'failed', 'connecting', 'failed']) {
    trennen(wie)
    await vergehen(10_000)
  }
  expect(verbunden()).toEqual([false, false])
  netz.da = true
  Leitung.dicht = false
  await vergehen(10_000)
  expect(verbunden()).toEqual([true, true])
  expect(seiten.map(({ stand }) => [stand.unterbrochen, stand.fehler])).toEqual([
    [false, ''],
    [false, ''],
  ])
})

test('a connection that was closed does nothing any more', async () => {
  const { seiten, verbunden, leitungen } = zwei({ traege: 100 })
  void seiten[0].anbieten()
  seiten[1].schliessen()
  await vergehen(8000)
  expect(verbunden()).toEqual([false, false])
  expect(leitungen[1]?.remoteDescription).toBeNull()
})
