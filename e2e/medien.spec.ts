import { execFileSync } from 'node:child_process'
import { path as ffmpeg } from '@ffmpeg-installer/ffmpeg'
import type { Page } from '@playwright/test'
import { uhrStellen } from '../backend/uhr'
import { foto } from './foto'
import { expect, halten, netz, sieht, siehtNichtMehr, test } from './velun'

/** So restless that it takes half a minute to send on a slow line. */
function video() {
  const bild = ['-f', 'lavfi', '-i', 'testsrc2=s=320x240:d=4', '-vf', 'noise=alls=60:allf=t']
  const film = ['-c:v', 'libx264', '-pix_fmt', 'yuv420p', '-b:v', '1200k', '-f', 'mp4']
  const hinaus = ['-movflags', 'frag_keyframe+empty_moov', 'pipe:1']
  const buffer = execFileSync(ffmpeg, [...bild, ...film, ...hinaus], { stdio: ['ignore', 'pipe', 'ignore'] })
  return { name: 'film.mp4', mimeType: 'video/mp4', buffer }
}

const waehlen = async (page: Page, ...farben: string[]) =>
  dateienWaehlen(page, await Promise.all(farben.map(foto)))

async function dateienWaehlen(page: Page, dateien: Awaited<ReturnType<typeof foto>>[]) {
  const [dialog] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', { name: 'Aus der Galerie' }).click(),
  ])
  await dialog.setFiles(dateien)
}

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

/** The people who look at new pictures have done so. */
function geprueft() {
  vor += 10_000
  uhrStellen(vor)
}
let vor = 0

test.afterEach(() => {
  vor = 0
  uhrStellen(0)
})

test('a decorated photo is checked, then both see the same', async ({ zuZweit }) => {
  const [lea, noah] = await zuZweit('lea', 'noah')
  await waehlen(lea, '#2e6f95')
  await knopf(lea, 'Text').click()
  await lea.getByLabel('Schreib etwas …').fill('Hallo vom See')
  await knopf(lea, 'Fertig').click()
  await knopf(lea, 'Senden').last().click()
  await sieht(noah, 'Foto wird geprüft')
  geprueft()
  await sieht(noah, 'Hallo vom See')
  await expect(lea.getByText('Hallo vom See')).toBeVisible()
  // What lies over it does so at full size too.
  await knopf(noah, 'Foto').click()
  await expect(noah.getByRole('dialog').getByText('Hallo vom See')).toBeVisible()
  await knopf(noah, 'Schliessen').click()
})

test.describe('with words', () => {
  // They come with the picture alone.
  test.use({ zugaben: true })

  test('a photo that opens once stays shut after a reload', async ({ zuZweit }) => {
    const [lea, noah] = await zuZweit('lea', 'noah')
    await waehlen(lea, '#7d3c98')
    await lea.getByRole('switch', { name: 'Einmal ansehen' }).click()
    await lea.getByPlaceholder('Text dazu (freiwillig) …').fill('Nur für dich')
    await knopf(lea, 'Senden').last().click()
    await sieht(noah, 'Wird geprüft · Foto')
    geprueft()
    await sieht(noah, 'Foto · Antippen zum Ansehen')
    await expect(noah.getByText('Nur für dich')).toHaveCount(0)
    // The line breaks while the photo shows: what was seen must not open again.
    await noah.route('**/gesehen', (ruf) => ruf.abort())
    await noah.getByText('Foto · Antippen zum Ansehen').click()
    await expect(noah.getByRole('img', { name: 'Foto' })).toBeVisible()
    await noah.waitForRequest('**/gesehen')
    await expect(noah.getByRole('dialog').getByText('Nur für dich')).toBeVisible()
    await noah.reload()
    await sieht(noah, 'Geöffnet · Foto')
    await expect(noah.getByText('Nur für dich')).toHaveCount(0)
    await noah.unroute('**/gesehen')
    await sieht(lea, 'Geöffnet · Foto')
  })
})

test('an album begun on a dead line arrives whole and once; a refused photo tells why', async ({
  zuZweit,
}) => {
  const [lea, noah] = await zuZweit('lea', 'noah')
  await expect(knopf(lea, 'Aus der Galerie')).toBeVisible()
  await netz(lea, 'weg')
  await waehlen(lea, '#2e6f95', '#2e8b57', '#ff0000', '#7d3c98')
  await lea.getByLabel('Bildunterschrift (freiwillig) …').fill('Am Sonntag')
  await knopf(lea, 'Senden').last().click()
  await sieht(lea, /^Keine Verbindung/)
  await netz(lea, 'gut')
  await sieht(noah, 'Am Sonntag')
  await siehtNichtMehr(lea, /^Keine Verbindung/)
  geprueft()
  await sieht(lea, /verstösst gegen unsere Regeln/)
  await sieht(noah, /Medium entfernt/)
  // The last may still have been under way.
  await sieht(noah, knopf(noah, 'Foto').nth(2))
  await expect(knopf(noah, 'Foto')).toHaveCount(3)

  await knopf(noah, 'Foto').nth(1).click()
  await expect(noah.getByText('2 / 3')).toBeVisible()
  await knopf(noah, 'Weiter').click()
  await expect(noah.getByText('3 / 3')).toBeVisible()
})

test('of photos sent one by one the member deletes the one they hold', async ({ velun, zuZweit }) => {
  const [lea, noah] = await zuZweit('lea', 'noah')
  for (const farbe of ['#2e6f95', '#2e8b57', '#8b4513', '#7d3c98']) {
    await waehlen(lea, farbe)
    await knopf(lea, 'Senden').last().click()
  }
  const drittes = knopf(lea, 'Foto').nth(2)
  await sieht(noah, /Foto wird geprüft/)
  geprueft()
  await sieht(noah, knopf(noah, 'Foto').nth(3))
  // All four stand in one grid.
  await expect.poll(async () => (await drittes.boundingBox())?.width).toBeLessThan(150)
  await halten(lea, drittes)
  // Now they stand apart, and the talk shows the one held.
  await expect(lea.getByRole('checkbox', { checked: true })).toBeInViewport({ ratio: 0.9 })
  await knopf(lea, 'Löschen').click()
  await expect(lea.getByText('Diese Nachricht wirklich löschen?')).toBeVisible()
  await knopf(lea, 'Für alle löschen').click()
  await sieht(noah, /gelöscht/)
  await expect(knopf(noah, 'Foto')).toHaveCount(3)
  const chat = Object.values(velun.lager.zustand.chats.chats).find(
    ({ leute }) => leute.length === 2 && leute.includes('lea') && leute.includes('noah'),
  )
  const weg = chat?.nachrichten.slice(-4).map(({ geloescht }) => geloescht === true)
  expect(weg).toEqual([false, false, true, false])
})

test('a video discarded half-way never reaches the other side; what was written after it does at once', async ({
  velun,
  zuZweit,
}) => {
  const [lea, noah] = await zuZweit('lea', 'noah')
  await dateienWaehlen(lea, [video()])
  await expect(knopf(lea, 'Senden').last()).toBeEnabled()
  await netz(lea, 'langsam')
  await knopf(lea, 'Senden').last().click()
  const anteil = lea.getByRole('progressbar', { name: 'Wird gesendet' })
  await expect(anteil).toHaveAttribute('aria-valuenow', /^[1-9]/)
  await lea.getByLabel(/^Schreib /).fill('Lieber doch nicht')
  await lea.keyboard.press('Enter')
  await knopf(lea, 'Verwerfen').click()
  await expect(anteil).toBeHidden()

  await netz(lea, 'gut')
  await sieht(noah, 'Lieber doch nicht')
  await lea.reload()
  await sieht(lea, 'Lieber doch nicht')
  for (const page of [lea, noah]) await expect(knopf(page, 'Video')).toHaveCount(0)
  expect(Object.values(velun.lager.zustand.media.medien).filter(({ art }) => art === 'video')).toEqual([])
})
