/** What was measured of a connection since the last look. Times in seconds where nothing else stands; -1 is unknown. */
export interface Messprobe {
  rtt: number
  /** The share of the sound that was lost on the way. */
  verlust: number
  jitter: number
  /** Bits a second that the line can still take. */
  verfuegbar: number
  /** Why the own picture is held back: "cpu", "bandwidth". */
  begrenzt: string
  hoehe: number
  breite: number
  codecAudio: string
  codecVideo: string
  weg: 'direkt' | 'relais' | ''
  protokoll: string
  stufe: Stufe
  fps: number
  kbps: number
  verlustBild: number
  dFreezes: number
  dFreezeMs: number
  dDropped: number
  dNack: number
  dPli: number
  jbMs: number
  dCpuS: number
  dBandS: number
  sendeFps: number
  sendeHoehe: number
  kameraFps: number
  encoder: string
  decoder: string
  /** The share of the sound that had to be made up. */
  tonVerdeckt: number
  tonAussetzer: number
  tonJbMs: number
  /** The engine's running counters, for the next look. */
  zaehler: Zaehler
}

type Stufe = 0 | 1 | 2 | 3

/** One of the engine's reports. */
type Bericht = Record<string, unknown>

type Zaehler = ReturnType<typeof zaehlen>

/** So many packets say something about loss; fewer are chance. */
const PAKETE_MIN = 20

/** Half a second of sound. */
const PROBEN_MIN = 24_000

/** Reads the engine's statistics beside those of the last look. */
export function auswerten(statistik: Iterable<unknown>, vorher?: Messprobe): Messprobe {
  const berichte = [...statistik].filter(istBericht)
  const nach = (type: string, kind?: string) =>
    berichte.filter((einer) => einer.type === type && (!kind || (einer.kind ?? einer.mediaType) === kind))
  const [ton, bild] = [nach('inbound-rtp', 'audio'), nach('inbound-rtp', 'video')]
  const [gesendet, kamera] = [nach('outbound-rtp', 'video'), nach('media-source', 'video')]

  const codec = (von: readonly Bericht[]) => {
    const id = letzter(von, 'codecId')
    return letzter(id ? nach('codec').filter((einer) => einer.id === id) : [], 'mimeType').replace(
      /^.*\//,
      '',
    )
  }
  const paar = nach('candidate-pair').filter(
    ({ state, nominated, selected }) => state === 'succeeded' && (nominated || selected),
  )
  const hier = nach('local-candidate').find(({ id }) => id === letzter(paar, 'localCandidateId'))
  const relais = hier?.candidateType === 'relay'
  const protokoll = String((relais && hier.relayProtocol) || hier?.protocol || '').toLowerCase()

  const zaehler = zaehlen(ton, bild, gesendet)
  const alt = vorher?.zaehler
  const mehr = (name: keyof Zaehler) => zuwachs(zaehler[name], alt?.[name])
  const seit = (name: keyof Zaehler) => (zaehler[name] < 0 ? -1 : mehr(name))
  const mittel = (summe: keyof Zaehler, zahl: keyof Zaehler) =>
    zaehler[zahl] >= 0 && mehr(zahl) > 0 ? Math.round((mehr(summe) / mehr(zahl)) * 1000) : -1
  const sekunden = alt?.zeit && zaehler.zeit > alt.zeit ? (zaehler.zeit - alt.zeit) / 1000 : 0
  // Packets that come late lower the count of the lost ones: anew it counts only where those received do too.
  const verloren = (zahl: 'verloren' | 'bildVerloren', da: 'empfangen' | 'bildEmpfangen') =>
    alt && zaehler[da] >= alt[da] ? Math.max(0, zaehler[zahl] - alt[zahl]) : zaehler[zahl]
  const bytes = alt ? zaehler.bytes - alt.bytes : -1
  const proben = zaehler.proben >= 0 && (alt?.proben ?? -1) >= 0 ? mehr('proben') : -1

  const lage = {
    rtt: letzte(paar, 'currentRoundTripTime'),
    verlust: anteil(verloren('verloren', 'empfangen'), mehr('empfangen')) ?? vorher?.verlust ?? 0,
    jitter: groesste(ton, 'jitter'),
  }
  return {
    ...lage,
    stufe: stufe(lage),
    verfuegbar: letzte(paar, 'availableOutgoingBitrate'),
    begrenzt: letzter(
      gesendet.filter(({ qualityLimitationReason }) => qualityLimitationReason !== 'none'),
      'qualityLimitationReason',
    ),
    hoehe: groesste(bild, 'frameHeight'),
    breite: groesste(bild, 'frameWidth'),
    codecAudio: codec(ton),
    codecVideo: codec(bild),
    weg: hier?.candidateType ? (relais ? 'relais' : 'direkt') : (vorher?.weg ?? ''),
    protokoll: ['udp', 'tcp', 'tls'].includes(protokoll) ? protokoll : (vorher?.protokoll ?? ''),
    fps: Math.round(groesste(bild, 'framesPerSecond')),
    kbps: sekunden > 0 && bytes >= 0 ? Math.round((bytes * 8) / sekunden / 1000) : 0,
    verlustBild: anteil(verloren('bildVerloren', 'bildEmpfangen'), mehr('bildEmpfangen')) ?? -1,
    dFreezes: mehr('freezes'),
    dFreezeMs: Math.round(mehr('freezeS') * 1000),
    dDropped: mehr('dropped'),
    dNack: mehr('nack'),
    dPli: mehr('pli'),
    jbMs: mittel('jbDelay', 'jbEmitted'),
    dCpuS: seit('cpuS'),
    dBandS: seit('bandS'),
    sendeFps: Math.round(groesste(gesendet, 'framesPerSecond')),
    sendeHoehe: groesste(gesendet, 'frameHeight'),
    kameraFps: Math.round(groesste(kamera, 'framesPerSecond')),
    encoder: letzter(gesendet, 'encoderImplementation'),
    decoder: letzter(bild, 'decoderImplementation'),
    tonVerdeckt: proben >= PROBEN_MIN ? Math.min(1, mehr('verdeckt') / proben) : -1,
    tonAussetzer: proben < 0 ? -1 : mehr('ereignisse'),
    tonJbMs: mittel('tonJbDelay', 'tonJbEmitted'),
    zaehler,
  }
}

/** How good a connection is, as its bars show it. */
export function stufe({ rtt, verlust, jitter }: Pick<Messprobe, 'rtt' | 'verlust' | 'jitter'>): Stufe {
  if (rtt > 0.8 || verlust > 0.15) return 0
  if (rtt > 0.45 || verlust > 0.06 || jitter > 0.08) return 1
  if (rtt > 0.25 || verlust > 0.02 || jitter > 0.03) return 2
  return 3
}

/** What a counter has gained. An engine that begins anew counts from zero. */
const zuwachs = (jetzt: number, vorher = -1): number =>
  vorher < 0 || jetzt < vorher ? jetzt : jetzt - vorher

const anteil = (verloren: number, empfangen: number): number | undefined =>
  verloren + empfangen > PAKETE_MIN ? verloren / (verloren + empfangen) : undefined

function zaehlen(ton: readonly Bericht[], bild: readonly Bericht[], gesendet: readonly Bericht[]) {
  const gezaehlt = ton.filter((einer) => einer.totalSamplesReceived !== undefined)
  const proben = (feld: string) => (gezaehlt.length ? summe(gezaehlt, feld) : -1)
  const gehalten = gesendet.map((einer) => einer.qualityLimitationDurations).filter(istBericht)
  const grund = (feld: string) => (gehalten.length ? summe(gehalten, feld) : -1)
  return {
    empfangen: summe(ton, 'packetsReceived'),
    verloren: summe(ton, 'packetsLost'),
    zeit: groesste(bild, 'timestamp'),
    bytes: summe(bild, 'bytesReceived'),
    bildEmpfangen: summe(bild, 'packetsReceived'),
    bildVerloren: summe(bild, 'packetsLost'),
    freezes: summe(bild, 'freezeCount'),
    freezeS: summe(bild, 'totalFreezesDuration'),
    dropped: summe(bild, 'framesDropped'),
    nack: summe(bild, 'nackCount'),
    pli: summe(bild, 'pliCount'),
    jbDelay: summe(bild, 'jitterBufferDelay'),
    jbEmitted: summe(bild, 'jitterBufferEmittedCount'),
    cpuS: grund('cpu'),
    bandS: grund('bandwidth'),
    proben: proben('totalSamplesReceived'),
    // Made-up silence is heard by nobody.
    verdeckt: gezaehlt.length
      ? gezaehlt.reduce(
          (bisher, einer) =>
            bisher + Math.max(0, zahl(einer.concealedSamples) - zahl(einer.silentConcealedSamples)),
          0,
        )
      : -1,
    ereignisse: proben('concealmentEvents'),
    tonJbDelay: proben('jitterBufferDelay'),
    tonJbEmitted: proben('jitterBufferEmittedCount'),
  }
}

const istBericht = (was: unknown): was is Bericht => typeof was === 'object' && was !== null

const zahl = (wert: unknown): number => (typeof wert === 'number' && Number.isFinite(wert) ? wert : 0)

/** Engines count packets that came twice as less than none lost. */
const summe = (alle: readonly Bericht[], feld: string): number =>
  alle.reduce((bisher, einer) => bisher + Math.max(0, zahl(einer[feld])), 0)

const groesste = (alle: readonly Bericht[], feld: string): number =>
  Math.max(0, ...alle.map((einer) => zahl(einer[feld])))

const letzte = (alle: readonly Bericht[], feld: string): number =>
  zahl(alle.findLast((einer) => einer[feld] !== undefined)?.[feld])

const letzter = (alle: readonly Bericht[], feld: string): string =>
  String(alle.findLast((einer) => einer[feld])?.[feld] ?? '')
