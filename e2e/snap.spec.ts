/** Snaps between friends: sent from their chat, seen once and once more, or taken back. */
import type { Page } from '@playwright/test'
import { expect, halten, netz, sieht, siehtNichtMehr, spaeter, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

async function snapSenden(page: Page, worte = ''): Promise<void> {
  await knopf(page, 'Snap an diese Person').click()
  await knopf(page, 'Foto machen — halten für Video').click()
  await page.getByRole('textbox', { name: /^Text dazu/ }).fill(worte)
  await knopf(page, /^An /).click()
  await expect(page.getByLabel(/^Schreib /)).toBeVisible()
}

test('a snap is held, closes by itself, and opens once more; without a line it opens no second time', async ({
  zuZweit,
}) => {
  const [mia, lea] = await zuZweit('mia', 'lea')
  await snapSenden(mia)
  await sieht(lea, 'Neuer Snap · Antippen')
  const kachel = lea.getByText('Neuer Snap · Antippen')
  const bild = knopf(lea, 'Antippen schliesst · Halten = Pause')

  await kachel.click()
  await sieht(lea, lea.getByText(/Nach dem Schliessen/))
  await expect(lea.getByRole('img', { name: 'Snap' })).toBeVisible()
  await netz(lea, 'weg')
  const mitte = await bild.boundingBox()
  await lea.mouse.move((mitte?.x ?? 0) + 100, (mitte?.y ?? 0) + 200)
  await lea.mouse.down()
  await spaeter(lea, 300)
  await spaeter(lea, 20_000)
  await expect(bild).toBeVisible()
  await lea.mouse.up()
  await spaeter(lea, 6000)
  await expect(bild).toBeHidden()
  await expect(lea.getByText('Geöffnet · Snap')).toBeVisible()

  await netz(lea, 'gut')
  await sieht(lea, /Nochmal ansehen/)
  await sieht(mia, /▷ Geöffnet · Snap/)
  await lea.getByText(/Nochmal ansehen/).click()
  await expect(lea.getByRole('img', { name: 'Snap' })).toBeVisible()
  await bild.click()
  await sieht(lea, 'Geöffnet · Snap')
  await expect(lea.getByText(/Nochmal ansehen/)).toHaveCount(0)

  // What is over can still be held, as any message.
  await halten(lea, lea.getByText('Geöffnet · Snap'))
  await expect(knopf(lea, 'Antworten')).toBeVisible()
})

test('a snap that is taken back was never there', async ({ zuZweit }) => {
  const [mia, lea] = await zuZweit('mia', 'lea')
  await snapSenden(mia)
  await sieht(lea, 'Neuer Snap · Antippen')
  await knopf(mia, /Zurückholen/).click()
  await sieht(mia, /↩ Zurückgeholt/)
  await siehtNichtMehr(lea, /Snap/)
})

test.describe('with words', () => {
  // They come with the picture, and go with it.
  test.use({ zugaben: true })

  test('a snap says something', async ({ zuZweit }) => {
    const [mia, lea] = await zuZweit('mia', 'lea')
    await snapSenden(mia, 'Nur für dich')
    await sieht(lea, 'Neuer Snap · Antippen')
    await expect(lea.getByText('Nur für dich')).toHaveCount(0)
    await lea.getByText('Neuer Snap · Antippen').click()
    await expect(lea.getByText('Nur für dich')).toBeVisible()
    await knopf(lea, 'Antippen schliesst · Halten = Pause').click()
    await expect(lea.getByText('Nur für dich')).toHaveCount(0)
  })
})
