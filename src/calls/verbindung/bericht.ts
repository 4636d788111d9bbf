import type { Messprobe } from './messprobe'
import type { Netz } from './netz'
import type { NurTonStand } from './nurTon'

/** What the call itself knows of how it went. */
interface Anrufangaben {
  plattform: string
  app_version: string
  /** The own camera was on at some time. */
  video: boolean
  personen: number
  netz: Netz
  dauer_s: number
}

const TAG_S = 86_400

/** Collects what was measured in a call into one report, for whoever looks after the calls. */
export function zusammenfassung() {
  const proben: { probe: Messprobe; sekunden: number; an: boolean; spar: boolean }[] = []
  let neuverbindungen = 0

  /** The sum over all looks at which this holds, in whole seconds. */
  const dauer = (je: (eine: (typeof proben)[number]) => number) =>
    Math.round(proben.reduce((bisher, eine) => bisher + je(eine), 0))
  const werte = (feld: Zahlenfeld) => proben.map(({ probe }) => probe[feld])
  const gemessene = (feld: Zahlenfeld) => werte(feld).filter((wert) => wert >= 0)
  const echte = (feld: Zahlenfeld) => werte(feld).filter((wert) => wert > 0)
  const zusammen = (feld: Zahlenfeld, bis: number) =>
    hoechstens(
      echte(feld).reduce((a, b) => a + b, 0),
      bis,
    )
  const letzter = (feld: 'weg' | 'codecAudio' | 'codecVideo' | 'encoder' | 'decoder' | 'protokoll') =>
    proben.findLast(({ probe }) => probe[feld])?.probe[feld] ?? ''

  /** Where the engine doesn't tell for how long the picture was held back, the whole look counts. */
  const gehalten = (grund: string, feld: 'dCpuS' | 'dBandS') =>
    dauer(({ probe, sekunden }) =>
      probe.dCpuS >= 0 ? Math.max(0, probe[feld]) : probe.begrenzt === grund ? sekunden : 0,
    )

  /** After how long the picture was first as it should be. */
  function anlauf(): number {
    const gut = proben.findIndex(({ probe }) => probe.fps >= 25 && probe.kbps >= 600)
    return hoechstens(
      proben.slice(0, gut + 1).reduce((summe, { sekunden }) => summe + sekunden, 0),
      TAG_S,
    )
  }

  return {
    messung(probe: Messprobe, sekunden: number, { an, spar }: Pick<NurTonStand, 'an' | 'spar'>) {
      proben.push({ probe, sekunden, an, spar })
    },
    neuverbindung() {
      neuverbindungen++
    },
    ergebnis: (angaben: Anrufangaben) => ({
      ...angaben,
      netz: ['wlan', 'mobil', ''].includes(angaben.netz) ? angaben.netz : 'andere',
      weg: letzter('weg'),
      protokoll: letzter('protokoll'),
      neuverbindungen,
      rtt_ms: Math.round(mitte(echte('rtt')) * 1000),
      jitter_ms: Math.round(mitte(echte('jitter')) * 1000),
      verlust_promille: promille(schnitt(werte('verlust'))),
      verlust_max_promille: promille(hoechster(werte('verlust'))),
      nur_ton_s: dauer(({ an, sekunden }) => (an ? sekunden : 0)),
      spar_s: dauer(({ an, spar, sekunden }) => (spar && !an ? sekunden : 0)),
      cpu_s: gehalten('cpu', 'dCpuS'),
      bandbreite_s: gehalten('bandwidth', 'dBandS'),
      aufloesung: hoechstens(hoechster(werte('hoehe')), 4320),
      codec_audio: codecName(letzter('codecAudio')),
      codec_video: codecName(letzter('codecVideo')),
      encoder: bauart(letzter('encoder')),
      decoder: bauart(letzter('decoder')),
      fps: hoechstens(mitte(echte('fps')), 120),
      fps_min: hoechstens(an(echte('fps'), 0.1), 120),
      video_kbps: hoechstens(mitte(echte('kbps')), 100_000),
      sende_fps: hoechstens(mitte(echte('sendeFps')), 120),
      kamera_fps: hoechstens(mitte(echte('kameraFps')), 120),
      sende_aufloesung: hoechstens(mitte(echte('sendeHoehe')), 4320),
      bild_verlust_promille: promille(schnitt(gemessene('verlustBild'))),
      bild_verlust_max_promille: promille(hoechster(werte('verlustBild'))),
      freezes: zusammen('dFreezes', 100_000),
      freeze_ms: zusammen('dFreezeMs', TAG_S * 1000),
      frames_dropped: zusammen('dDropped', 10_000_000),
      nack: zusammen('dNack', 10_000_000),
      pli: zusammen('dPli', 10_000_000),
      jitterbuffer_ms: hoechstens(mitte(gemessene('jbMs')), 60_000),
      anlauf_s: anlauf(),
      ton_verdeckt_promille: promille(schnitt(gemessene('tonVerdeckt'))),
      ton_verdeckt_max_promille: promille(hoechster(werte('tonVerdeckt'))),
      ton_aussetzer: zusammen('tonAussetzer', 1_000_000),
      ton_jitterbuffer_ms: hoechstens(mitte(gemessene('tonJbMs')), 60_000),
    }),
  }
}

export type Qualitaetsbericht = ReturnType<ReturnType<typeof zusammenfassung>['ergebnis']>

type Zahlenfeld = { [F in keyof Messprobe]: Messprobe[F] extends number ? F : never }[keyof Messprobe]

const hoechstens = (wert: number, bis: number): number => Math.max(0, Math.min(bis, Math.round(wert)))
const promille = (anteil: number): number => hoechstens(anteil * 1000, 1000)
const hoechster = (alle: readonly number[]): number => Math.max(0, ...alle)
const schnitt = (alle: readonly number[]): number =>
  alle.length ? alle.reduce((a, b) => a + b, 0) / alle.length : 0

/** The value that this share of all lies below. */
const an = (alle: readonly number[], anteil: number): number =>
  [...alle].sort((a, b) => a - b)[Math.floor(alle.length * anteil)] ?? 0
const mitte = (alle: readonly number[]): number => an(alle, 0.5)

const codecName = (name: string): string => name.slice(0, 20).replace(/[^\w/.-]/g, '')
const bauart = (name: string): string => name.replace(/[^\w ()/,.-]/g, '').slice(0, 60)
