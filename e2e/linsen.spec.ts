/** The camera's lenses, before which a demo member's face is held. */
import { execFileSync } from 'node:child_process'
import { mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { path as ffmpeg } from '@ffmpeg-installer/ffmpeg'
import { demobildMalen } from '../backend/saat/demofotos'
import config from './playwright.config'
import { expect, test } from './velun'

const ORDNER = mkdtempSync(join(tmpdir(), 'velun-'))
const FILM = join(ORDNER, 'gesicht.mjpeg')
const { launchOptions } = config.use ?? {}

test.use({
  launchOptions: {
    ...launchOptions,
    args: [...(launchOptions?.args ?? []), `--use-file-for-fake-video-capture=${FILM}`],
  },
})

test.beforeAll(async () => {
  const bild = join(ORDNER, 'gesicht.png')
  writeFileSync(bild, await demobildMalen('demo-0-0'))
  const wie = ['-loop', '1', '-i', bild, '-t', '1', '-vf', 'scale=720:960', '-q:v', '3', FILM]
  execFileSync(ffmpeg, wie, { stdio: 'ignore' })
})

test('a face wears the crown, which then lies on the photo as a sticker', async ({ fenster }) => {
  const lea = await fenster('lea', '/kamera')
  await lea.getByRole('button', { name: 'Linsen' }).click()
  // The other picture of it stands among those to choose.
  const kronen = lea.locator('img[src*="/kreativ/sticker/krone"]')
  const getragen = async () => {
    const alle = await Promise.all((await kronen.all()).map((eine) => eine.boundingBox()))
    return alle.find((eine) => eine && eine.width > 150)
  }
  await expect.poll(getragen, { timeout: 60_000 }).toBeDefined()
  const { x = 0, y = 0, width = 0 } = (await getragen()) ?? {}
  expect(Math.abs(x + width / 2 - 180)).toBeLessThan(60)
  // The face fills the window: its eyes lie lower.
  expect(y + width / 2).toBeLessThan(250)

  await lea.getByRole('button', { name: 'Foto mit Linse' }).click()
  await expect(lea.getByText('Foto bearbeiten')).toBeVisible()
  await expect(kronen.first()).toBeVisible()
})
