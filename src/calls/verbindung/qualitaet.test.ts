import { zusammenfassung } from './bericht'
import { auswerten, type Messprobe, stufe } from './messprobe'
import { GUTES_NETZ, nurTon } from './nurTon'
import { passung } from './passung'

const ton = (empfangen: number, verloren: number, mehr = {}) => ({
  type: 'inbound-rtp',
  kind: 'audio',
  packetsReceived: empfangen,
  packetsLost: verloren,
  ...mehr,
})

test('lost sound is counted since the last look, and only where enough has come', () => {
  const erste = auswerten([ton(90, 10)])
  expect(erste).toMatchObject({ verlust: 0.1, kbps: 0, tonVerdeckt: -1, tonAussetzer: -1, stufe: 1 })
  expect(auswerten([ton(105, 13)], erste).verlust).toBe(0.1)
  expect(auswerten([ton(108, 13)], erste).verlust).toBeCloseTo(3 / 21)
  // The engine counts anew.
  expect(auswerten([ton(38, 2)], erste).verlust).toBe(0.05)
  expect(auswerten([ton(40, -3)], auswerten([])).verlust).toBe(0)
  // Some of the lost ones have come after all.
  expect(auswerten([ton(190, 9)], erste).verlust).toBe(0)
})

test('the rate of the picture, its pauses and made-up sound come from two looks', () => {
  const bild = (timestamp: number, bytesReceived: number, freezeCount: number) => ({
    type: 'inbound-rtp',
    kind: 'video',
    timestamp,
    bytesReceived,
    freezeCount,
    frameHeight: 480,
    codecId: 'c1',
  })
  const proben = (totalSamplesReceived: number, concealedSamples: number) =>
    ton(0, 0, { totalSamplesReceived, concealedSamples, silentConcealedSamples: 100, concealmentEvents: 2 })
  const codec = { id: 'c1', type: 'codec', mimeType: 'video/VP8' }
  const erste = auswerten([codec, bild(1000, 10_000, 1), proben(10_000, 100)])
  expect(auswerten([codec, bild(3000, 260_000, 3), proben(106_000, 9700)], erste)).toMatchObject({
    kbps: 1000,
    dFreezes: 2,
    codecVideo: 'VP8',
    hoehe: 480,
    tonVerdeckt: 0.1,
    tonAussetzer: 0,
  })
})

test('how the two are connected is known from the pair in use, and stays known', () => {
  const probe = auswerten([
    { type: 'local-candidate', id: 'a', candidateType: 'host', protocol: 'udp' },
    { type: 'local-candidate', id: 'b', candidateType: 'relay', protocol: 'udp', relayProtocol: 'TLS' },
    { type: 'candidate-pair', state: 'succeeded', localCandidateId: 'a' },
    {
      type: 'candidate-pair',
      state: 'succeeded',
      nominated: true,
      localCandidateId: 'b',
      currentRoundTripTime: 0.3,
    },
  ])
  expect(probe).toMatchObject({ weg: 'relais', protokoll: 'tls', rtt: 0.3, stufe: 2 })
  expect(auswerten([], probe)).toMatchObject({ weg: 'relais', protokoll: 'tls' })
})

test.each([
  [0.1, 0, 0.01, 3],
  [0.3, 0.01, 0.01, 2],
  [0.1, 0.07, 0, 1],
  [0.1, 0, 0.09, 1],
  [0.9, 0, 0, 0],
])('a round trip of %f s, loss %f and jitter %f s make %i bars', (rtt, verlust, jitter, balken) => {
  expect(stufe({ rtt, verlust, jitter })).toBe(balken)
})

test('a bad line first makes the picture smaller, then takes it, and gives it back bit by bit', () => {
  const gut = auswerten([])
  const proben: Record<string, Messprobe> = { g: gut, m: { ...gut, rtt: 0.5 }, s: { ...gut, verlust: 0.2 } }
  const verlauf = (folge: string) => {
    let stand = GUTES_NETZ
    return [...folge]
      .map((art) => {
        stand = nurTon(stand, proben[art] ?? gut)
        return stand.an ? 'T' : stand.spar ? 'S' : '.'
      })
      .join('')
  }
  expect(verlauf('sssssggggggg')).toBe('.SSTTTTTSSS.')
  expect(verlauf('mgmmmmmmggg')).toBe('...SSSSSSS.')
})

test('the report sums up what was measured', () => {
  const fassung = zusammenfassung()
  const leer = auswerten([])
  const angaben = {
    plattform: 'android',
    app_version: '1',
    video: true,
    personen: 2,
    dauer_s: 8,
  }
  expect(fassung.ergebnis({ ...angaben, netz: 'keins' })).toMatchObject({
    netz: 'andere',
    anlauf_s: 0,
    fps: 0,
  })
  const bild = { ...leer, fps: 24, kbps: 900, encoder: 'Hw<Enc> 1', begrenzt: 'cpu', codecAudio: 'opus' }
  fassung.messung({ ...bild, rtt: 0.1, verlust: 0.02 }, 2, { an: false, spar: true })
  fassung.messung({ ...bild, rtt: 0.3, fps: 30 }, 2, { an: true, spar: true })
  fassung.neuverbindung()
  expect(fassung.ergebnis({ ...angaben, netz: 'wlan' })).toMatchObject({
    netz: 'wlan',
    rtt_ms: 300,
    verlust_promille: 10,
    verlust_max_promille: 20,
    neuverbindungen: 1,
    nur_ton_s: 2,
    spar_s: 2,
    cpu_s: 4,
    anlauf_s: 4,
    encoder: 'HwEnc 1',
    codec_audio: 'opus',
  })
})

test.each([
  [480, 640, false, 'cover'],
  [480, 640, true, 'contain'],
  [480, 640, undefined, 'cover'],
  [0, 0, true, 'contain'],
] as const)('a picture of %i by %i, sideways: %s, is shown as "%s"', (breite, hoehe, quer, wie) => {
  const schirm = { schirmBreite: 360, schirmHoehe: 780 }
  expect(passung({ breite, hoehe, quer, ...schirm })).toBe(wie)
  expect(passung({ breite, hoehe, quer, ...schirm, manuell: 'contain' })).toBe('contain')
})
