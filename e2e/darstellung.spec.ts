import type { Page } from '@playwright/test'
import sharp from 'sharp'
import { chatWeg, expect, falten, sieht, spaeter, test } from './velun'

const KORALLE = 'rgb(255, 79, 122)'
const OZEAN = 'rgb(10, 118, 196)'
const SONNE = 'rgb(255, 203, 71)'
const VIOLETT = 'rgb(124, 58, 237)'

const WORTE = 'Das sage ich nächstes Mal auch.'

/** What lies under these words: the bubble that they stand in. */
const grund = (page: Page, worte: string) =>
  page
    .getByText(worte)
    .first()
    .evaluate((wort) => {
      let stelle: Element | null = wort
      while (stelle && getComputedStyle(stelle).backgroundColor === 'rgba(0, 0, 0, 0)')
        stelle = stelle.parentElement
      return stelle && getComputedStyle(stelle).backgroundColor
    })

const wahl = (page: Page, wofuer: string, name: string) =>
  page.getByRole('radiogroup', { name: wofuer }).getByRole('radio', { name })

const design = async (page: Page) => {
  await page.getByRole('button', { name: 'Mehr', exact: true }).first().click()
  await page.getByRole('menuitem', { name: 'Design für diesen Chat' }).click()
}

async function hochladen(page: Page, background: string) {
  const [dateien] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', { name: 'Eigenes Foto' }).click(),
  ])
  const bild = sharp({ create: { width: 60, height: 90, channels: 3, background } }).jpeg()
  await dateien.setFiles({ name: 'see.jpg', mimeType: 'image/jpeg', buffer: await bild.toBuffer() })
  await sieht(page, /von einem Menschen angeschaut/)
}

/** The member takes up the phone again. */
const aufwecken = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))

test('a colour for the whole app, another one for one chat, and back; the other phone follows', async ({
  fenster,
  velun,
}) => {
  const chat = chatWeg(velun, 'lea', 'noah')
  const [eines, anderes, noahs] = await Promise.all([
    fenster('lea', '/konto'),
    fenster('lea', chat),
    fenster('noah', chat),
  ])
  await sieht(anderes, WORTE)
  expect(await grund(anderes, WORTE)).toBe(KORALLE)

  // New colours draw the page anew, yet where the member is.
  await falten(eines, 'Erscheinungsbild')
  await eines.getByRole('radio', { name: 'Hell' }).scrollIntoViewIfNeeded()
  // Nobody taps while the page still moves.
  await eines.waitForTimeout(300)
  await eines.getByRole('radio', { name: 'Hell' }).click()
  await expect.poll(() => grund(eines, 'Erscheinungsbild')).toBe('rgb(255, 255, 255)')
  await expect(eines.getByRole('radio', { name: 'Hell' })).toBeInViewport()

  await eines.getByRole('button', { name: 'Darstellung & Farben' }).click()
  await wahl(eines, 'Akzentfarbe', 'Ozean').click()
  await expect(wahl(eines, 'Akzentfarbe', 'Ozean')).toBeChecked()
  await expect.poll(() => grund(eines, 'Sieht super aus')).toBe(OZEAN)
  await wahl(eines, 'Farbe meiner Nachrichten', 'Sonne').click()
  await expect.poll(() => grund(eines, 'Sieht super aus')).toBe(SONNE)

  await aufwecken(anderes)
  await expect.poll(() => grund(anderes, WORTE)).toBe(SONNE)

  await design(anderes)
  await wahl(anderes, 'Farbe meiner Nachrichten', 'Violett').click()
  await wahl(anderes, 'Hintergrund', 'Flieder').click()
  await expect.poll(() => grund(anderes, WORTE)).toBe(VIOLETT)
  await expect(wahl(anderes, 'Hintergrund', 'Flieder')).toBeChecked()
  await wahl(anderes, 'Farbe meiner Nachrichten', 'Standard').click()
  await expect.poll(() => grund(anderes, WORTE)).toBe(SONNE)

  // A group can have its own as well.
  await anderes.goto(`${velun.adresse}/raum/k_spielabend`)
  await anderes.getByRole('button', { name: 'Design für diesen Chat' }).click()
  await wahl(anderes, 'Farbe meiner Nachrichten', 'Violett').click()
  await expect.poll(() => grund(anderes, 'Ich bringe Limonade.')).toBe(VIOLETT)

  await noahs.reload()
  await sieht(noahs, 'Respekt.')
  expect(await grund(noahs, 'Respekt.')).toBe(KORALLE)
})

test('a photo of the own lies behind a chat once it has been looked at; a refused one never does', async ({
  fenster,
  velun,
}) => {
  const page = await fenster('lea', chatWeg(velun, 'lea', 'noah'))
  await design(page)
  const bilder = page.locator('img[src^="blob:"]')
  // Noah's face, in the header.
  await sieht(page, bilder.first())
  const vorher = await bilder.count()

  await hochladen(page, '#f00000')
  await sieht(page, /verstösst gegen unsere Regeln/)
  await expect(bilder).toHaveCount(vorher)

  await hochladen(page, '#5588aa')
  await expect(bilder).toHaveCount(vorher)
  // Behind the chat, and in the preview.
  await sieht(page, bilder.nth(vorher + 1))
  await page.getByRole('button', { name: 'Foto entfernen' }).click()
  await expect(page.getByRole('button', { name: 'Eigenes Foto' })).toBeVisible()
})

test('a theme chosen without a connection holds, and reaches the account later; "system" follows the phone', async ({
  fenster,
  velun,
}) => {
  const page = await fenster('lea', '/darstellung')
  const seite = () => grund(page, 'Nur für dich')
  const [hell, dunkel] = ['rgb(250, 247, 252)', 'rgb(22, 10, 28)']
  await sieht(page, 'Akzentfarbe')
  expect(await seite()).toBe(dunkel)
  velun.stoppen()
  await page.getByRole('radio', { name: 'Hell' }).click()
  await expect.poll(seite).toBe(hell)
  velun.starten()
  await page.reload()
  await expect.poll(() => velun.lager.zustand.aussehen.lea?.modus).toBe('hell')
  await expect.poll(seite).toBe(hell)

  await page.getByRole('radio', { name: 'Wie das Handy' }).click()
  await expect.poll(seite).toBe(dunkel)
  await page.emulateMedia({ colorScheme: 'light' })
  await expect.poll(seite).toBe(hell)
})

test('a call and a recording go on while the phone turns light or dark', async ({ velun, zuZweit }) => {
  velun.gespraech(['ben', 'anna'], 'Hoi Anna')
  velun.lager.zustand.aussehen.anna = {
    modus: 'system',
    akzent: '',
    schrift: '',
    farbe: '',
    hintergrund: '',
    chats: {},
  }
  const [page, bens] = await zuZweit('anna', 'ben')
  // How long they have talked; a time of day has two digits before the colon.
  const zeit = /^\d:\d\d$/
  await page.getByRole('button', { name: 'Anrufen', exact: true }).click()
  await sieht(bens, bens.getByRole('button', { name: 'Annehmen', exact: true }))
  await bens.getByRole('button', { name: 'Annehmen', exact: true }).click()
  await sieht(page, zeit)
  await page.emulateMedia({ colorScheme: 'light' })
  await spaeter(page, 5000)
  await expect(page.getByText(zeit)).toBeVisible()
  await expect(bens.getByText(zeit)).toBeVisible()
  await page.getByRole('button', { name: 'Auflegen' }).click()
  await expect.poll(() => grund(page, 'Hoi Anna')).toBe('rgb(241, 235, 246)')

  await page.getByRole('button', { name: 'Sprachnachricht aufnehmen' }).click()
  await sieht(page, /(^| )0:0[1-9]$/)
  await page.emulateMedia({ colorScheme: 'dark' })
  await sieht(page, /(^| )0:(0[4-9]|[1-5]\d)$/)
  await page.getByRole('button', { name: 'Sprachnachricht senden' }).click()
  await sieht(bens, bens.getByRole('button', { name: /^Sprachnachricht \d/ }))
  await expect.poll(() => grund(page, 'Hoi Anna')).toBe('rgb(46, 26, 64)')
})
