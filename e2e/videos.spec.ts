import { execFileSync } from 'node:child_process'
import { path as ffmpeg } from '@ffmpeg-installer/ffmpeg'
import type { Page } from '@playwright/test'
import { expect, netz, sieht, siehtNichtMehr, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

/** The video of this person, as it fills the screen. */
const video = (page: Page, name: string) => page.getByRole('article', { name: new RegExp(`^${name}`) })

/** Except for a red one it is so restless that it takes a while on a slow line. */
function film(farbe: string) {
  const bild = ['-f', 'lavfi', '-i', `color=c=${farbe}:s=180x320:r=10:d=2`]
  const unruhig = farbe === 'red' ? [] : ['-vf', 'noise=alls=60:allf=t', '-b:v', '1200k']
  const wie = ['-c:v', 'libx264', '-pix_fmt', 'yuv420p', ...unruhig, '-f', 'mp4']
  const hinaus = ['-movflags', 'frag_keyframe+empty_moov', 'pipe:1']
  const buffer = execFileSync(ffmpeg, [...bild, ...wie, ...hinaus], { stdio: ['ignore', 'pipe', 'ignore'] })
  return { name: 'film.mp4', mimeType: 'video/mp4', buffer }
}

async function posten(page: Page, farbe: string, text: string, oeffentlich = true) {
  const [dialog] = await Promise.all([
    page.waitForEvent('filechooser'),
    knopf(page, 'Video für Entdecken').click(),
  ])
  await dialog.setFiles([film(farbe)])
  await page.getByRole('textbox', { name: 'Text (freiwillig)' }).fill(text)
  if (oeffentlich) await page.getByRole('switch', { name: /öffentlich/ }).click()
  await knopf(page, 'Hochladen').click()
}

const spielt = (page: Page) =>
  page.evaluate(() => {
    const [einer, ...weitere] = document.querySelectorAll('video')
    return !weitere.length && einer !== undefined && !einer.paused && einer.currentTime > 0
  })

test('a member posts a video; another one sees, likes and discusses it, until its author deletes it', async ({
  zuZweit,
  velun,
}) => {
  // Newest and near: theirs comes first.
  velun.lager.zustand.kurzvideos.videos = {}
  const [leas, tims] = await zuZweit('lea', 'tim', '/videos')
  await sieht(leas, 'Noch keine Videos für dich.')
  await posten(leas, 'teal', 'Mein erster Tag am See')
  await sieht(leas, 'Wird geprüft')
  await knopf(leas, /^Meine Videos/).click()
  await sieht(leas, /Auf Entdecken · ♥ 0/)

  await tims.reload()
  await expect(video(tims, 'Lea')).toBeVisible()
  await expect.poll(() => spielt(tims)).toBe(true)
  await knopf(tims, 'Gefällt mir, 0').click()
  await expect(knopf(tims, 'Gefällt mir, 1')).toHaveAttribute('aria-pressed', 'true')
  await knopf(tims, 'Kommentare, 0').click()
  await tims.getByRole('textbox', { name: 'Kommentar schreiben …' }).fill('Wie kalt war es?')
  await tims.keyboard.press('Enter')
  await expect(knopf(tims, 'Kommentare, 1')).toBeAttached()
  await expect.poll(() => spielt(tims)).toBe(true)
  await knopf(tims, 'Löschen').click()
  await expect(knopf(tims, 'Kommentare, 0')).toBeAttached()
  await knopf(tims, 'Schliessen').click()

  await knopf(leas, 'Löschen').click()
  await leas.getByRole('alertdialog').getByRole('button', { name: 'Löschen' }).click()
  await sieht(leas, 'Noch keine Videos.')
  await tims.reload()
  await sieht(tims, 'Noch keine Videos für dich.')
})

test.describe('a video on its way', () => {
  // An upload that is taken back is known by its name.
  test.use({ zugaben: true })

  test('one that is refused says so in red; one that is cancelled half-way arrives nowhere', async ({
    fenster,
    velun,
  }) => {
    const page = await fenster('lea', '/videos')
    await expect(video(page, 'Tim').first()).toBeVisible()
    await posten(page, 'red', 'Alles rot')
    await expect(page.getByRole('alert').filter({ hasText: 'Abgelehnt' })).toBeVisible()

    const vorher = Object.keys(velun.lager.zustand.kurzvideos.videos).length
    await netz(page, 'langsam')
    await posten(page, 'teal', 'Doch nicht')
    await knopf(page, /^Meine Videos/).click()
    await sieht(page, /Wird hochgeladen/)
    // The sheet of the upload may still be closing.
    await page.getByLabel('Meine Videos', { exact: true }).getByRole('button', { name: 'Abbrechen' }).click()
    await siehtNichtMehr(page, /Wird hochgeladen/)
    await netz(page, 'gut')
    await expect
      .poll(() => Object.keys(velun.lager.zustand.kurzvideos.geloeschte).length, { timeout: 20_000 })
      .toBe(1)
    expect(Object.keys(velun.lager.zustand.kurzvideos.videos)).toHaveLength(vorher)
  })
})

test('a video for oneself alone plays for its author, who has no link to give out', async ({ fenster }) => {
  const page = await fenster('lea', '/videos')
  await expect(video(page, 'Tim').first()).toBeVisible()
  await posten(page, 'teal', 'Nur für mich', false)
  await knopf(page, /^Meine Videos/).click()
  await knopf(page, /Nur für mich/).click()
  await expect(video(page, 'Lea: Nur für mich')).toBeVisible()
  await expect.poll(() => spielt(page)).toBe(true)
  await expect(video(page, 'Lea').getByRole('button', { name: 'Teilen' })).toHaveCount(0)
})

test('the videos page by one swipe, play one at a time, and are silent behind another screen', async ({
  fenster,
  velun,
}) => {
  const { buffer } = film('teal')
  for (let i = 0; i < 12; i++) velun.lager.dateien.schreiben(`kurz-${i}-film`, buffer)
  const page = await fenster('lea', '/entdecken')
  await knopf(page, /^Filter: /).click()
  await page.getByRole('tab', { name: 'Videos' }).click()
  const erstes = page.getByRole('article').first()
  await expect(erstes).toBeVisible()
  await expect.poll(() => spielt(page)).toBe(true)
  const hier = page.getByRole('article').filter({ has: page.locator('video') })
  const namen = new Set([await hier.getAttribute('aria-label')])
  for (let i = 1; i < 12; i++) {
    await page.keyboard.press('ArrowDown')
    await expect.poll(async () => namen.has(await hier.getAttribute('aria-label'))).toBe(false)
    await expect.poll(() => spielt(page)).toBe(true)
    namen.add(await hier.getAttribute('aria-label'))
  }

  await hier.getByRole('button', { name: 'Mehr' }).click()
  await knopf(page, /Kein Interesse/).click()
  await sieht(page, 'Verstanden — dieses Video siehst du nicht mehr.')
  await hier.getByRole('button', { name: 'Melden' }).click()
  await page.getByText('Falsches Profil').click()
  await sieht(page, /auch blockieren\?/)
  await knopf(page, 'Blockieren').click()
  await expect.poll(() => Object.keys(velun.lager.zustand.chats.meldungen).length).toBeGreaterThan(0)

  // As "Teilen" gives it out.
  await page.goto(`${velun.adresse}/videos?v=kurz-6`)
  await expect(page.getByRole('article').first()).toHaveAccessibleName(/^Ruth/)
  await expect.poll(() => spielt(page)).toBe(true)
  await hier.getByRole('button', { name: 'Ton an' }).click()
  await hier.getByRole('link', { name: /Zum Raum/ }).click()
  await expect(page).toHaveURL(/raum/)
  expect(await spielt(page)).toBe(false)
})

test('whoever has no verified selfie is told why', async ({ fenster }) => {
  const page = await fenster('elif', '/videos')
  await sieht(page, 'Videos in Entdecken siehst du erst mit verifiziertem Selfie.')
  await knopf(page, 'Jetzt verifizieren').click()
  await expect(page).toHaveURL(/profil/)
})
