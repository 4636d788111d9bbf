import { grenze } from './grenze'
import type { Netz } from './netz'

/** Speech needs no more, in kbit/s. */
const AUDIO_KBPS = 32

const BILD_CODECS = ['h264', 'vp8', 'vp9', 'av1']

const START = {
  wlan: { start: 600, min: 150 },
  mobil: { start: 400, min: 100 },
  sonst: { start: 500, min: 120 },
}

interface Zeile {
  text: string
  /** The kind of the media section around it; empty above the first. */
  teil: string
}

function zeilen(sdp: string): Zeile[] {
  let teil = ''
  return sdp.split(/\r?\n/).map((text) => {
    teil = /^m=(\S+) /.exec(text)?.[1] ?? teil
    return { text, teil }
  })
}

/** Engines refuse other line ends. */
const zusammen = (texte: readonly string[]): string => texte.join('\r\n')

const FORMAT = /^a=fmtp:(\d+) (.*)$/

const angaben = (werte: string): string[] =>
  werte
    .split(';')
    .map((eine) => eine.trim())
    .filter(Boolean)

/** Speech in mono that survives lost packets, and sends nothing while nobody speaks. */
export function sdpTunen(sdp: string): string {
  const alle = zeilen(sdp)
  const opus = new Set(alle.flatMap(({ text }) => /^a=rtpmap:(\d+) opus\/48000/i.exec(text)?.[1] ?? []))
  if (!opus.size) return sdp
  return zusammen(
    alle.map(({ text }) => {
      const [, nummer = '', werte = ''] = FORMAT.exec(text) ?? []
      return opus.has(nummer) ? `a=fmtp:${nummer} ${fuerSprache(werte)}` : text
    }),
  )
}

function fuerSprache(werte: string): string {
  const alle = new Map(
    angaben(werte).map((eine) => {
      const [name = '', ...wert] = eine.split('=')
      return [name, eine.includes('=') ? wert.join('=') : undefined]
    }),
  )
  for (const name of ['useinbandfec', 'usedtx']) alle.set(name, '1')
  for (const name of ['stereo', 'sprop-stereo']) alle.set(name, '0')
  alle.set('maxaveragebitrate', String(AUDIO_KBPS * 1000))
  if (!alle.has('minptime')) alle.set('minptime', '10')
  return [...alle].map(([name, wert]) => (wert === undefined ? name : `${name}=${wert}`)).join(';')
}

/** In kbit/s: what the picture begins with, and never falls below. */
export function startBitrate(netz: Netz, personen?: number): { start: number; min: number } {
  const basis = START[netz === 'wlan' || netz === 'mobil' ? netz : 'sonst']
  const start = Math.min(basis.start, Math.floor(grenze(netz, personen).maxBitrate / 1000))
  return { start, min: Math.min(basis.min, Math.floor(start / 2)) }
}

/** Lets the picture begin at a sensible rate; by itself it would climb there for many seconds. */
export function sdpVideoStart(sdp: string, netz: Netz, personen?: number): string {
  const alle = zeilen(sdp)
  const bild = alle.filter(({ teil }) => teil === 'video')
  const codecs = new Set(
    bild.flatMap(({ text }) => {
      const [, nummer = '', name = ''] = CODEC.exec(text) ?? []
      return BILD_CODECS.includes(name.toLowerCase()) ? nummer : []
    }),
  )
  if (!codecs.size) return sdp

  const mitFormat = new Set(bild.map(({ text }) => FORMAT.exec(text)?.[1]))
  const { start, min } = startBitrate(netz, personen)
  const raten = [`x-google-start-bitrate=${start}`, `x-google-min-bitrate=${min}`]
  return zusammen(
    alle.flatMap(({ text, teil }) => {
      if (teil !== 'video') return text
      const [, nummer = '', werte = ''] = FORMAT.exec(text) ?? []
      if (codecs.has(nummer)) {
        const andere = angaben(werte).filter((eine) => !/^x-google-(start|min)-bitrate=/.test(eine))
        return `a=fmtp:${nummer} ${[...andere, ...raten].join(';')}`
      }
      const [, neu = ''] = CODEC.exec(text) ?? []
      return codecs.has(neu) && !mitFormat.has(neu) ? [text, `a=fmtp:${neu} ${raten.join(';')}`] : text
    }),
  )
}

const CODEC = /^a=rtpmap:(\d+) ([^/]+)\//

/** The stream's id, with what stands before and after it. */
const STROM = /^(a=msid:|a=ssrc:\d+ msid:)(\S+)( \S.*)$/

/** Puts sound and picture into one stream: engines keep those in time with each other. */
export function sdpGleichlauf(sdp: string): string {
  const alle = zeilen(sdp)
  const stroeme = alle.flatMap(({ text, teil }) => {
    const strom = text.startsWith('a=msid:') && STROM.exec(text)?.[2]
    return strom && IM_STROM.includes(teil) ? { teil, strom } : []
  })
  const von = (teil: string) => stroeme.filter((einer) => einer.teil === teil).map(({ strom }) => strom)
  const [ton, bild] = [von('audio'), von('video')]
  if (!ton.length || !bild.length) return sdp
  const ziel = [...ton, ...bild].find((strom) => strom !== '-') ?? 'velun'
  if (stroeme.every(({ strom }) => strom === ziel)) return sdp
  return zusammen(
    alle.map(({ text, teil }) =>
      IM_STROM.includes(teil) ? text.replace(STROM, (_, vorn, __, hinten) => vorn + ziel + hinten) : text,
    ),
  )
}

const IM_STROM = ['audio', 'video']

/** What is done to a description that has come from the other side. */
export const fernTunen = (sdp: string, netz: Netz, personen?: number): string =>
  sdpGleichlauf(sdpVideoStart(sdp, netz, personen))
