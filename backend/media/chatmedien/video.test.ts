import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { path as ffmpeg } from '@ffmpeg-installer/ffmpeg'
import sharp from 'sharp'
import { ersterBlick, videoDecken, videoLesen } from './video'

/** A film of a second, in a folder of its own. */
function gefilmt(groesse: string, codec: string) {
  const ordner = mkdtempSync(join(tmpdir(), 'velun-'))
  const film = join(ordner, 'film.mov')
  execFileSync(ffmpeg, ['-f', 'lavfi', '-i', `color=c=teal:s=${groesse}:r=2:d=1`, '-c:v', codec, film], {
    stdio: 'ignore',
  })
  return { ordner, film }
}

test('a film with larger pictures than any phone takes is refused, whatever its head says', async () => {
  const { ordner, film } = gefilmt('8200x4400', 'mjpeg')
  const bytes = readFileSync(film)
  const kopf = bytes.indexOf('jpeg', bytes.indexOf('stsd'))
  expect(bytes.readUInt16BE(kopf + 28)).toBe(8200)
  bytes.writeUInt16BE(640, kopf + 28)
  bytes.writeUInt16BE(480, kopf + 30)
  writeFileSync(film, bytes)
  await expect(videoLesen(film, ordner, 'mov')).rejects.toMatchObject({ status: 415 })
  await expect(ersterBlick(film, ordner, 'mov', 60)).rejects.toMatchObject({ status: 415 })
})

test('a large one is made smaller, and what covers it still lies where it was', async () => {
  const { ordner, film } = gefilmt('2560x1440', 'libx264')
  const { video, still } = await videoLesen(film, ordner, 'mov')
  expect(await sharp(still).metadata()).toMatchObject({ width: 1280, height: 720 })

  const ecke = await sharp({ create: { width: 1280, height: 720, channels: 3, background: '#fff' } })
    .png()
    .toBuffer()
  const schicht = sharp({ create: { width: 2560, height: 1440, channels: 4, background: '#0000' } })
  const unten = [{ input: ecke, left: 1280, top: 720 }]
  const gedeckt = await videoDecken(video, ordner, await schicht.composite(unten).png().toBuffer())
  const bild = join(ordner, 'bild.png')
  execFileSync(ffmpeg, ['-i', gedeckt, '-frames:v', '1', bild], { stdio: 'ignore' })
  const viertel = await sharp(bild).resize(4, 4, { kernel: 'nearest' }).greyscale().raw().toBuffer()
  expect([...viertel].map((hell) => hell > 200)).toEqual([
    ...[false, false, false, false],
    ...[false, false, false, false],
    ...[false, false, true, true],
    ...[false, false, true, true],
  ])
})
