import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { path as ffmpeg } from '@ffmpeg-installer/ffmpeg'
import sharp from 'sharp'
import type { Overlay } from '../../../src/media/overlay/typen'
import { probe } from '../../probe'

/** Fine stripes, black and white, as a number plate or a face has them. */
const STREIFEN = Buffer.from(
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="800"><rect width="400" height="800" fill="#fff"/>${Array.from(
    { length: 100 },
    (_, i) => `<rect x="${i * 4}" width="2" height="800"/>`,
  ).join('')}</svg>`,
)

const ordner = () => mkdtempSync(join(tmpdir(), 'deckt-'))

/** Sends it with this over it; answers with the picture that the others get, or the first one of the film. */
async function gesendet(datei: Buffer, overlay: Overlay) {
  const { als, chat, zustand, lager } = probe()
  chat(['lea', 'noah'])
  const form = new FormData()
  form.append('datei', new Blob([new Uint8Array(datei)]), 'datei')
  form.append('overlay', JSON.stringify(overlay))
  const { medium } = (await als('lea')('POST', '/me/chats/lea-noah/medium', form)).daten
  const ganz = lager.dateien.lesen(zustand.media.medien[medium.id]?.dateien.ganz ?? '') ?? Buffer.alloc(0)
  if (medium.art === 'foto') return { medium, bild: ganz }
  const [film, bild] = [join(ordner(), 'film.mp4'), join(ordner(), 'bild.png')]
  writeFileSync(film, ganz)
  execFileSync(ffmpeg, ['-sseof', '-0.3', '-i', film, '-frames:v', '1', '-y', bild], { stdio: 'ignore' })
  return { medium, bild: readFileSync(bild) }
}

/** How far light and dark are apart in a small square around this point. */
async function zeichnung(bild: Buffer, x: number, y: number): Promise<number> {
  const { channels } = await sharp(
    await sharp(bild)
      .extract({ left: x - 6, top: y - 6, width: 12, height: 12 })
      .greyscale()
      .png()
      .toBuffer(),
  ).stats()
  return (channels[0]?.max ?? 0) - (channels[0]?.min ?? 0)
}

const quer = {
  farbe: '#ff4f7a',
  dicke: 120,
  punkte: [[0.2, 0.5] as [number, number], [0.8, 0.5] as [number, number]],
}

test.each<[string, Overlay]>([
  ['a stroke', { striche: [quer] }],
  ['an emoji', { sticker: [{ art: 'emoji', motiv: '🎉', x: 0.5, y: 0.5, groesse: 2 }] }],
  ['a drawn sticker', { sticker: [{ art: 'bild', motiv: 'stern', x: 0.5, y: 0.5, drehung: 30 }] }],
  [
    'a text on its band',
    { texte: [{ text: 'Hoi zäme', x: 0.5, y: 0.5, farbe: '#ffffff', groesse: 1.2, stil: 'band' }] },
  ],
  ['a blur', { weich: 14 }],
])('what %s covers is not in the file that others get', async (_, overlay) => {
  const { medium, bild } = await gesendet(await sharp(STREIFEN).png().toBuffer(), overlay)
  expect(await zeichnung(bild, 200, 406)).toBeLessThan(60)
  // The rest stays as it was, unless all of it is blurred.
  expect((await zeichnung(bild, 200, 100)) > 150).toBe(!overlay.weich)
  expect(medium.overlay).toEqual(overlay.weich ? undefined : overlay)
})

test('nor in a film, to its end', async () => {
  const still = join(ordner(), 'still.png')
  const film = join(ordner(), 'film.mp4')
  writeFileSync(still, await sharp(STREIFEN).png().toBuffer())
  const wie = ['-loop', '1', '-i', still, '-t', '1', '-r', '10', '-pix_fmt', 'yuv420p', '-y', film]
  execFileSync(ffmpeg, wie, { stdio: 'ignore' })
  const { bild } = await gesendet(readFileSync(film), { striche: [quer] })
  expect(await zeichnung(bild, 200, 400)).toBeLessThan(60)
  expect(await zeichnung(bild, 200, 100)).toBeGreaterThan(150)
})

test('beside a pill with narrow letters the picture stays as it was', async () => {
  const { bild } = await gesendet(await sharp(STREIFEN).png().toBuffer(), {
    texte: [{ text: 'Illiwil im Tal', x: 0.5, y: 0.5, farbe: '#ffffff', groesse: 1.2, stil: 'pille' }],
  })
  expect(await zeichnung(bild, 200, 395)).toBeLessThan(60)
  expect(await zeichnung(bild, 100, 395)).toBeGreaterThan(150)
})
