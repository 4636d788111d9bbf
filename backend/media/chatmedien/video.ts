import { open, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { ffmpeg, ffmpegMit, film, geschrieben, quelle } from './ffmpeg'

const VIDEO_MAX_S = 30
/** Recorders stop a little late. */
const NACHLAUF_S = 0.5

/** More a phone's screen doesn't show, and a phone's line doesn't like. */
const KLEIN_KBIT = 2500

/** The same: in chats too it is made smaller, or writing it would take gigabytes of memory. */
const PUNKTE_SCHARF = 1920 * 1080

interface Gelesen {
  dauer: number
  /** As every browser and phone plays it, without the place where it was filmed. */
  video: string
  still: string
}

/** What ffmpeg must read a film or a recording as; undefined where it is neither. */
export async function filmformat(datei: string): Promise<'mov' | 'matroska' | undefined> {
  const griff = await open(datei)
  const { buffer } = await griff.read(Buffer.alloc(12), 0, 12, 0).finally(() => griff.close())
  if (buffer.readUInt32BE(0) === 0x1a45dfa3) return 'matroska'
  const marke = buffer.toString('latin1', 4, 12)
  return /^(?:ftyp(?!heic|heix|hevc|mif1|msf1|avif|avis)|moov|mdat|wide|free)/.test(marke) ? 'mov' : undefined
}

/** How long a film is, and of what ffmpeg makes it out to be; 0 seconds where it doesn't tell, as a browser's recording. */
async function ansehen(gelesen: string[], sekunden: number) {
  // Without something to write ffmpeg ends with a failure, yet tells all about the file.
  const bericht = await ffmpeg(...gelesen).catch(({ stderr = '' }: { stderr?: string }) => stderr)
  const [, std, min, sek] = /Duration: (\d+):(\d+):([\d.]+)/.exec(bericht) ?? []
  const [, codec] = /Video: (\w+)/.exec(bericht) ?? []
  if (!codec) unlesbar()
  const dauer = std === undefined ? 0 : Number(std) * 3600 + Number(min) * 60 + Number(sek)
  zuLangPruefen(dauer, sekunden)
  const kbit = Number(/bitrate: (\d+) kb/.exec(bericht)?.[1] ?? 0)
  const [, breite, hoehe] = /Video: .*?, (\d+)x(\d+)/.exec(bericht) ?? unlesbar()
  return {
    codec,
    ton: /Audio: (\w+)/.exec(bericht)?.[1],
    dauer,
    kbit,
    punkte: Number(breite) * Number(hoehe),
  }
}

/** Checks a film of at most so many seconds, and takes its first picture: all else can wait. */
export async function ersterBlick(datei: string, ordner: string, format: string, sekunden: number) {
  const gelesen = quelle(datei, format)
  const { dauer } = await ansehen(gelesen, sekunden)
  return { dauer, still: await erstesBild(gelesen, ordner) }
}

async function erstesBild(gelesen: string[], ordner: string): Promise<string> {
  const still = join(ordner, 'still.png')
  const masse = "scale='min(iw,1920)':'min(ih,1920)':force_original_aspect_ratio=decrease"
  await ffmpeg(...gelesen, '-frames:v', '1', '-vf', masse, '-y', still).catch(unlesbar)
  return still
}

interface Wie {
  /** Leaves out what it says. */
  stumm?: boolean
  sekunden?: number
  /** Has it made smaller, where it comes from a good camera; that takes long. */
  klein?: boolean
  /** Hears how much of it is written, from 0 to 1. */
  weit?: (anteil: number) => void
}

/** Checks a video and writes it anew into the same folder, with its first picture. */
export async function videoLesen(
  datei: string,
  ordner: string,
  format: string,
  { stumm = false, sekunden = VIDEO_MAX_S, klein = false, weit }: Wie = {},
): Promise<Gelesen> {
  const gelesen = quelle(datei, format)
  const { codec, ton, dauer, kbit, punkte } = await ansehen(gelesen, sekunden)
  const video = join(ordner, 'video.mp4')
  const kleiner = (klein && kbit > KLEIN_KBIT) || punkte > PUNKTE_SCHARF
  // What the head says of some films is not true: the pictures themselves are measured.
  const breite = kleiner ? 'if(gt(iw,ih),1280,720)' : 'if(gt(iw,ih),1920,1080)'
  const masse = `scale='trunc(min(iw,${breite})/2)*2':-2`
  const bild =
    codec === 'h264' && !kleiner
      ? ['-c:v', 'copy']
      : [
          ...['-c:v', 'libx264', '-preset', 'veryfast', '-pix_fmt', 'yuv420p', '-vf', masse],
          ...(kleiner ? ['-crf', '26', '-maxrate', `${KLEIN_KBIT}k`, '-bufsize', `${2 * KLEIN_KBIT}k`] : []),
        ]
  const schreiben = [
    ...gelesen,
    ...['-map', '0:v:0', ...(stumm ? [] : ['-map', '0:a:0?']), '-map_metadata', '-1', '-map_chapters', '-1'],
    ...[...bild, '-c:a', ton === 'aac' ? 'copy' : 'aac'],
    ...['-t', `${sekunden + 1}`, '-movflags', '+faststart', '-y', video],
  ]
  const hoeren = (geschafft: number) => dauer && weit?.(Math.min(1, geschafft / dauer))
  const fertig = await ffmpegMit(hoeren, ...schreiben).catch(unlesbar)
  const still = await erstesBild(film(video), ordner)

  // What a browser has recorded often doesn't tell how long it is: then it is measured once it is written.
  const gemessen = dauer || geschrieben(fertig)
  zuLangPruefen(gemessen, sekunden)
  return { dauer: gemessen, video, still }
}

/** The same video with a picture over all of it. */
export async function videoDecken(video: string, ordner: string, schicht: Buffer): Promise<string> {
  const [darueber, gedeckt] = [join(ordner, 'schicht.png'), join(ordner, 'gedeckt.mp4')]
  await writeFile(darueber, schicht)
  // The film may have been made smaller since the picture was drawn for it.
  const filter = '[1][0]scale2ref[schicht][film];[film][schicht]overlay,scale=trunc(iw/2)*2:trunc(ih/2)*2'
  const bild = ['-c:v', 'libx264', '-preset', 'veryfast', '-pix_fmt', 'yuv420p', '-c:a', 'copy']
  const wie = ['-filter_complex', filter, ...bild, '-movflags', '+faststart', '-y', gedeckt]
  await ffmpeg(...film(video), '-i', darueber, ...wie).catch(unlesbar)
  return gedeckt
}

function zuLangPruefen(dauer: number, sekunden: number): void {
  if (dauer <= sekunden + NACHLAUF_S) return
  throw new Abweisung(
    400,
    // It may be for a chat, a story or an album.
    t('snap.video_lang', 'Das Video ist länger als {n} Sekunden — bitte kürzen.', { n: sekunden }),
  )
}

export const videoUnlesbar = () =>
  t('abw.video_art', 'Dieses Video können wir nicht lesen. Möglich sind MP4, MOV und WebM.')

function unlesbar(): never {
  throw new Abweisung(415, videoUnlesbar())
}
