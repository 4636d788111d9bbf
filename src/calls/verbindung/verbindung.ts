import { neueLeitung, neuerStrom } from '@/platform/anruf/medien'
import type { Anrufsignal, Signalart } from '../typen'
import {
  type Beschreibung,
  codecsSetzen,
  fernSetzen,
  type Lage,
  lokalSetzen,
  pcKonfig,
  tonVorrang,
  videoGrenze,
} from './leitung'
import { auswerten, type Messprobe } from './messprobe'

/** Most gaps close by themselves sooner: only then the member hears of them, and a new way is looked for. */
const HINWEIS_MS = 1200
const GEDULD_MS = 2500

/** A new start needs so long to show whether it helps. */
const ABSTAND_MS = 4000

/** What this side does with its picture, for the other to know. */
interface Eigenes {
  video: boolean
  nurTon: boolean
  spar: boolean
  /** The device is held sideways. */
  quer?: boolean
}

/** On the channel between the two; `ende` and `gruppe` are the call's business. */
export interface Steuernachricht extends Partial<Eigenes> {
  ende?: boolean
  gruppe?: string
}

export interface Umfeld {
  ice: RTCIceServer[]
  /** Of the two it makes the offers; the other asks for them. */
  bietet: boolean
  /** Of the own sound; the picture joins it. */
  strom: MediaStream
  bild: () => MediaStreamTrack | undefined
  lage: () => Lage
  eigenes: () => Eigenes
  /** Brings a signal to the other side: in order, and surely, however long it takes. */
  senden: (art: Signalart, daten: object) => Promise<unknown>
  /** Something in `stand` has changed. */
  melden: () => void
  /** It begins to look for the other side anew. */
  neustart?: () => void
  /** The other side has said something that concerns the whole call. */
  gesagt?: (nachricht: Steuernachricht) => void
}

export interface Verbindungsstand {
  verbunden: boolean
  /** The connection was there, and is being looked for. */
  unterbrochen: boolean
  /** When it last began to look for a new way, perhaps while the old one still carried. */
  gesucht?: number
  /** Why the two don't find each other. */
  fehler: string
  drueben: Eigenes
  /** What arrives, and how many tracks it has by now. */
  fern: MediaStream
  spuren: number
  /** As measured last: how good it is, and how large the other's picture. */
  gemessen?: { stufe: number; breite: number; hoehe: number }
}

export type Verbindung = ReturnType<typeof verbinden>

/**
 * The connection between two devices, from the first offer to its end: each pair in a call has its own. It mends itself
 * when the line breaks or the network changes.
 */
export function verbinden(umfeld: Umfeld) {
  const { ice, bietet, strom, bild, lage, eigenes, senden, melden, neustart, gesagt } = umfeld
  const pc = neueLeitung(pcKonfig(ice))
  const stand: Verbindungsstand = {
    verbunden: false,
    unterbrochen: false,
    fehler: '',
    drueben: { video: false, nurTon: false, spar: false },
    fern: neuerStrom(),
    spuren: 0,
  }
  let kanal: RTCDataChannel | undefined
  let bildSender: RTCRtpSender | undefined
  let warteUhr: ReturnType<typeof setTimeout> | undefined
  let hinweisUhr: ReturnType<typeof setTimeout> | undefined
  let letzterNeustart = 0
  let zu = false
  let getroffen = false
  /** Counts the offers: an answer to an earlier one would bring the two out of step. */
  let runde = 0
  let vorher: Messprobe | undefined
  /** Candidates that came before the description that they belong to. */
  let fruehe: RTCIceCandidateInit[] = []
  /** Offers, answers and candidates one after the other, each once the one before has arrived. */
  let kette: Promise<unknown> = Promise.resolve()

  function aendern(neu: Partial<Verbindungsstand>) {
    if (zu) return
    Object.assign(stand, neu)
    melden()
  }

  function derReihe(tun: () => Promise<unknown>): Promise<unknown> {
    kette = kette
      .then(() => (zu ? undefined : tun()))
      .catch((grund) => aendern({ fehler: (grund as Error).message }))
    return kette
  }

  const grenzen = () => {
    const { nurTon, spar } = eigenes()
    const { drueben } = stand
    const stumm = nurTon || drueben.nurTon
    if (bildSender) void videoGrenze(bildSender, lage(), stumm || spar || drueben.spar, !stumm)
  }

  function sagen(nachricht: Steuernachricht): void {
    try {
      if (kanal?.readyState === 'open') kanal.send(JSON.stringify(nachricht))
    } catch {
      // It closes at this moment.
    }
  }
  const eigenesSagen = () => sagen(eigenes())

  function hoeren(text: unknown): void {
    const nachricht = alsJson(text) as Steuernachricht | null
    if (zu || typeof nachricht !== 'object' || nachricht === null) return
    const { video, quer, nurTon, spar } = nachricht
    const neues = Object.entries({ video, quer, nurTon, spar }).filter(([, was]) => typeof was === 'boolean')
    if (neues.length) aendern({ drueben: { ...stand.drueben, ...Object.fromEntries(neues) } })
    if (nurTon !== undefined || spar !== undefined) grenzen()
    gesagt?.(nachricht)
  }

  function kanalNehmen(neuer: RTCDataChannel): void {
    kanal = neuer
    neuer.onopen = eigenesSagen
    neuer.onmessage = ({ data }) => hoeren(data)
  }

  const bildNehmen = (transceiver: RTCRtpTransceiver) => {
    bildSender = transceiver.sender
    codecsSetzen(transceiver, 'video')
  }
  const tonNehmen = (transceiver: RTCRtpTransceiver) => {
    void tonVorrang(transceiver.sender)
    codecsSetzen(transceiver, 'audio')
  }

  /** A place for the picture is agreed on even when nobody has the camera on: it needs no new offer then. */
  async function einrichten(): Promise<void> {
    const wie: RTCRtpTransceiverInit = { direction: 'sendrecv', streams: [strom] }
    tonNehmen(pc.addTransceiver(strom.getAudioTracks()[0] ?? 'audio', wie))
    bildNehmen(pc.addTransceiver('video', wie))
    kanalNehmen(pc.createDataChannel('steuer'))
    await bildSetzen()
  }

  async function anbieten(iceRestart: boolean): Promise<void> {
    if (!bildSender) await einrichten()
    const angebot = await pc.createOffer({ iceRestart })
    runde++
    await senden('angebot', { ...(await lokalSetzen(pc, angebot, lage())), runde })
  }

  async function antworten(angebot: Beschreibung & { runde?: number }): Promise<void> {
    await fernSetzen(pc, angebot, lage())
    for (const transceiver of pc.getTransceivers()) {
      const { sender, receiver } = transceiver
      transceiver.direction = 'sendrecv'
      if (receiver.track.kind === 'video') {
        if (sender !== bildSender) bildNehmen(transceiver)
      } else if (!sender.track) {
        await sender.replaceTrack(strom.getAudioTracks()[0] ?? null)
        tonNehmen(transceiver)
      }
    }
    await bildSetzen()
    const antwort = await lokalSetzen(pc, await pc.createAnswer(), lage())
    await fruehesNehmen()
    await senden('antwort', { ...antwort, runde: angebot.runde })
  }

  async function antwortNehmen(antwort: Beschreibung & { runde?: number }): Promise<void> {
    if (pc.signalingState !== 'have-local-offer' || (antwort.runde ?? runde) !== runde) return
    await fernSetzen(pc, antwort, lage())
    await fruehesNehmen()
  }

  async function fruehesNehmen(): Promise<void> {
    const alle = fruehe
    fruehe = []
    for (const eines of alle) await kandidatNehmen(eines)
  }

  async function kandidatNehmen(kandidat: RTCIceCandidateInit): Promise<void> {
    if (!pc.remoteDescription) fruehe.push(kandidat)
    // One that belongs to an earlier start is of no use any more.
    else await pc.addIceCandidate(kandidat).catch(() => undefined)
  }

  /** The other side can't mend the connection by itself. */
  function gebeten(): void {
    const unterwegs = pc.signalingState === 'have-local-offer' && Date.now() - letzterNeustart < ABSTAND_MS
    if (!bietet || unterwegs) return
    letzterNeustart = 0
    neuVerbinden('bitte')
  }

  function neuVerbinden(grund: 'getrennt' | 'failed' | 'netz' | 'bitte'): void {
    // Before the two have met, they look for each other on every network that there is.
    if (zu || (grund === 'netz' && !getroffen) || Date.now() - letzterNeustart < ABSTAND_MS) return
    letzterNeustart = Date.now()
    neustart?.()
    // Where the old way still carries, no change of state would ever take the hint back.
    aendern({ unterbrochen: pc.connectionState !== 'connected', gesucht: letzterNeustart })
    void derReihe(() => (bietet ? anbieten(true) : senden('ice', { neustart: 1, grund })))
  }

  function uhrenAnhalten(): void {
    clearTimeout(warteUhr)
    clearTimeout(hinweisUhr)
  }

  pc.onicecandidate = ({ candidate }) => {
    if (candidate) void kette.then(() => zu || senden('ice', candidate.toJSON())).catch(() => undefined)
  }
  pc.ontrack = ({ track }) => {
    const bisher = stand.fern.getTracks()
    if (bisher.some(({ id }) => id === track.id)) return
    // A browser that has begun to play an empty stream never hears of the sound that joins it.
    aendern({ fern: neuerStrom([...bisher, track]), spuren: bisher.length + 1 })
  }
  pc.ondatachannel = ({ channel }) => kanalNehmen(channel)
  pc.onconnectionstatechange = () => {
    if (zu) return
    const verbunden = pc.connectionState === 'connected'
    if (verbunden) {
      getroffen = true
      uhrenAnhalten()
      aendern({ verbunden, unterbrochen: false, fehler: '' })
      eigenesSagen()
      grenzen()
      return
    }
    aendern({ verbunden })
    if (pc.connectionState === 'failed') neuVerbinden('failed')
    if (pc.connectionState !== 'disconnected') return
    uhrenAnhalten()
    hinweisUhr = setTimeout(() => aendern({ unterbrochen: true }), HINWEIS_MS)
    warteUhr = setTimeout(() => neuVerbinden('getrennt'), GEDULD_MS)
  }

  /** Sends the camera's track of this moment, or none. */
  async function bildSetzen(): Promise<void> {
    const spur = bild() ?? null
    if (bildSender && bildSender.track !== spur) await bildSender.replaceTrack(spur)
    grenzen()
  }

  return {
    stand: stand as Readonly<Verbindungsstand>,
    anbieten: () => derReihe(() => anbieten(false)),

    /** Takes what the other side has sent. Resolves once it is done, whatever became of it. */
    empfangen({ art, daten }: Pick<Anrufsignal, 'art' | 'daten'>): Promise<unknown> {
      const inhalt = alsJson(daten)
      if (typeof inhalt !== 'object' || inhalt === null) return Promise.resolve()
      if (art === 'ice' && 'neustart' in inhalt) return Promise.resolve(gebeten())
      if (art === 'ice') return derReihe(() => kandidatNehmen(inhalt))
      const beschreibung = inhalt as Beschreibung
      if (art === 'angebot' && !bietet) return derReihe(() => antworten(beschreibung))
      if (art === 'antwort' && bietet) return derReihe(() => antwortNehmen(beschreibung))
      return Promise.resolve()
    },

    neuVerbinden,
    bildSetzen,
    grenzen,
    sagen,
    eigenesSagen,

    /** How good the connection is; undefined while there is none. */
    async messen(): Promise<Messprobe | undefined> {
      if (!stand.verbunden) return undefined
      const statistik = await pc.getStats().catch(() => undefined)
      if (!statistik || zu) return undefined
      vorher = auswerten((statistik as unknown as Map<string, unknown>).values(), vorher)
      const { stufe, breite, hoehe } = vorher
      aendern({ gemessen: { stufe, breite, hoehe } })
      return vorher
    },

    schliessen(): void {
      zu = true
      uhrenAnhalten()
      pc.close()
    },
  }
}

function alsJson(text: unknown): unknown {
  try {
    return JSON.parse(String(text))
  } catch {
    return null
  }
}
