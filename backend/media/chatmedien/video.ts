import { open, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { ffmpeg, geschrieben, quelle } from './ffmpeg'

const VIDEO_MAX_S = 30
/** Recorders stop a little late. */
const NACHLAUF_S = 0.5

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
  return { codec, ton: /Audio: (\w+)/.exec(bericht)?.[1], dauer }
}

/** Checks a film of at most so many seconds, and takes its first picture: all else can wait. */
export async function ersterBlick(datei: string, ordner: string, format: string, sekunden: number) {
  const gelesen = quelle(datei, format)
  const { dauer } = await ansehen(gelesen, sekunden)
  return { dauer, still: await erstesBild(gelesen, ordner) }
}

async function erstesBild(gelesen: string[], ordner: string): Promise<string> {
  const still = join(ordner, 'still.png')
  await ffmpeg(...gelesen, '-frames:v', '1', '-y', still).catch(unlesbar)
  return still
}

/** Checks a video and writes it anew into the same folder, with its first picture; `stumm` leaves out what it says. */
export async function videoLesen(
  datei: string,
  ordner: string,
  format: string,
  { stumm = false, sekunden = VIDEO_MAX_S } = {},
): Promise<Gelesen> {
  const gelesen = quelle(datei, format)
  const { codec, ton, dauer } = await ansehen(gelesen, sekunden)
  const video = join(ordner, 'video.mp4')
  const bild =
    codec === 'h264'
      ? ['-c:v', 'copy']
      : [
          '-c:v',
          'libx264',
          '-preset',
          'veryfast',
          '-pix_fmt',
          'yuv420p',
          '-vf',
          'scale=trunc(iw/2)*2:trunc(ih/2)*2',
        ]
  const schreiben = [
    ...gelesen,
    ...['-map', '0:v:0', ...(stumm ? [] : ['-map', '0:a:0?']), '-map_metadata', '-1', '-map_chapters', '-1'],
    ...[...bild, '-c:a', ton === 'aac' ? 'copy' : 'aac'],
    ...['-t', `${sekunden + 1}`, '-movflags', '+faststart', '-y', video],
  ]
  const fertig = await ffmpeg(...schreiben).catch(unlesbar)
  const still = await erstesBild(['-nostdin', '-i', video], ordner)

  // What a browser has recorded often doesn't tell how long it is: then it is measured once it is written.
  const gemessen = dauer || geschrieben(fertig)
  zuLangPruefen(gemessen, sekunden)
  return { dauer: gemessen, video, still }
}

/** The same video with a picture over all of it. */
export async function videoDecken(video: string, ordner: string, schicht: Buffer): Promise<string> {
  const [darueber, gedeckt] = [join(ordner, 'schicht.png'), join(ordner, 'gedeckt.mp4')]
  await writeFile(darueber, schicht)
  const filter = 'overlay,scale=trunc(iw/2)*2:trunc(ih/2)*2'
  const bild = ['-c:v', 'libx264', '-preset', 'veryfast', '-pix_fmt', 'yuv420p', '-c:a', 'copy']
  const wie = ['-filter_complex', filter, ...bild, '-movflags', '+faststart', '-y', gedeckt]
  await ffmpeg('-nostdin', '-i', video, '-i', darueber, ...wie).catch(unlesbar)
  return gedeckt
}

function zuLangPruefen(dauer: number, sekunden: number): void {
  if (dauer <= sekunden + NACHLAUF_S) return
  throw new Abweisung(
    400,
    sekunden === VIDEO_MAX_S
      ? t('abw.video_lang', 'Ein Video im Chat darf höchstens 30 Sekunden lang sein.')
      : t('snap.video_lang', 'Das Video ist länger als {n} Sekunden — bitte kürzen.', { n: sekunden }),
  )
}

export const videoUnlesbar = () =>
  t('abw.video_art', 'Dieses Video können wir nicht lesen. Möglich sind MP4, MOV und WebM.')

function unlesbar(): never {
  throw new Abweisung(415, videoUnlesbar())
}
