import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import sharp from 'sharp'
import { DEFS, type Gesicht, pimo } from '../../scripts/pimo/figur'
import { ffmpeg } from '../media/chatmedien/ffmpeg'
import { sprechen } from '../pimo/sprechen'

const GROESSE = 168
const BILDER_JE_S = 12

/** How wide the mouth stands, from silence to the loudest. */
const MUENDER: Gesicht['mund'][] = ['laecheln', 'kuss', 'o', 'lachen']

const gesicht = (mund: Gesicht['mund'], augen: Gesicht['augen'] = 'offen') =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-100 -100 200 200" width="${GROESSE}" height="${GROESSE}">${DEFS}${pimo({ augen, mund })}</svg>`,
    ),
  )

export const portraet = (): Promise<Buffer> => gesicht('lachen').png().toBuffer()

/** Pimo says this, as a film; undefined where there is no voice. */
export async function filmVon(text: string, sprache: string): Promise<Buffer | undefined> {
  const ton = await sprechen('wibo', text, 'frau', sprache)
  if (!ton) return undefined
  const ordner = await mkdtemp(join(tmpdir(), 'velun-'))
  try {
    const [bild, klang, film] = [join(ordner, 'bild'), join(ordner, 'ton.wav'), join(ordner, 'film.mp4')]
    await writeFile(klang, ton)
    await writeFile(bild, await bewegt(lautstaerken(ton)))
    await ffmpeg(
      ...['-nostdin', '-f', 'rawvideo', '-pix_fmt', 'rgb24', '-s', `${GROESSE}x${GROESSE}`],
      ...['-r', `${BILDER_JE_S}`, '-i', bild, '-i', klang, '-c:v', 'libx264', '-pix_fmt', 'yuv420p'],
      ...['-c:a', 'aac', '-b:a', '48k', '-movflags', '+faststart', '-y', film],
    )
    return await readFile(film)
  } finally {
    await rm(ordner, { recursive: true, force: true })
  }
}

/** Each picture of the film, one behind the other: the louder the voice, the wider the mouth. */
async function bewegt(laut: number[]): Promise<Buffer> {
  const roh = (mund: Gesicht['mund'], augen?: Gesicht['augen']) =>
    gesicht(mund, augen).flatten({ background: '#fff' }).removeAlpha().raw().toBuffer()
  const muender = await Promise.all(MUENDER.map((mund) => roh(mund)))
  const blinzelt = await roh('laecheln', 'zu')
  const lauteste = Math.max(...laut, 1)
  return Buffer.concat(
    laut.map((eine, i) => {
      const weite = Math.min(MUENDER.length - 1, Math.floor((eine / lauteste) * MUENDER.length))
      return (weite === 0 && i % 30 < 2 ? blinzelt : muender[weite]) ?? blinzelt
    }),
  )
}

/** Of a sound with one channel and 16 bits, for each picture. */
function lautstaerken(wav: Uint8Array): number[] {
  const kopf = Buffer.from(wav.buffer, wav.byteOffset, wav.byteLength)
  const rate = kopf.readUInt32LE(24)
  const werte = kopf.subarray(44)
  const jeBild = 2 * Math.floor(rate / BILDER_JE_S)
  return Array.from({ length: Math.ceil(werte.length / jeBild) }, (_, i) => {
    const stueck = werte.subarray(i * jeBild, (i + 1) * jeBild)
    let summe = 0
    for (let ort = 0; ort + 1 < stueck.length; ort += 2) summe += Math.abs(stueck.readInt16LE(ort))
    return summe / Math.max(1, stueck.length / 2)
  })
}
