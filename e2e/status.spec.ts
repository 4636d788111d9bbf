import type { Page } from '@playwright/test'
import { expect, gesendet, hinunter, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

test('a few words on a colour reach friends, until one of them is kept out', async ({ fenster, velun }) => {
  const leas = await fenster('lea', '/statusreiter')
  await knopf(leas, 'Text-Status schreiben').click()
  await expect(knopf(leas, 'Status teilen')).toBeDisabled()
  await leas.getByRole('textbox').fill('  Frische Gipfeli!  ')
  await knopf(leas, 'Hintergrund wechseln').click()
  await knopf(leas, 'Status teilen').click()
  await expect(leas.getByText('Mein Status: gerade eben')).toBeVisible()

  const mias = await fenster('mia', '/statusreiter')
  const status = mias.getByRole('tab', { name: /^Status/ })
  const karte = knopf(mias, 'Story von Lea, Neu')
  await expect(mias.getByText('Frische Gipfeli!')).toBeVisible()
  const vorher = Number(/\d+/.exec((await status.getAttribute('aria-label')) ?? '')?.[0])
  await karte.click()
  // The words are the last of three; all of hers count as seen once each has shown.
  for (let n = 1; n < 3; n++) {
    await expect.poll(() => gesehen(velun, 'lea', 'mia')).toBeGreaterThanOrEqual(n)
    await mias.keyboard.press('ArrowRight')
  }
  await expect.poll(() => gesehen(velun, 'lea', 'mia')).toBe(3)
  // Without a load: nothing gets through any more.
  await mias.route('**/api/**', (ruf) => ruf.abort())
  await mias.keyboard.press('Escape')
  await expect(knopf(mias, 'Story von Lea, Angesehen')).toBeVisible()
  await expect(status).toHaveAttribute('aria-label', vorher > 1 ? new RegExp(`${vorher - 1}`) : /Status$/)
  await mias.unroute('**/api/**')

  await knopf(leas, 'Status-Datenschutz').first().click()
  await leas.getByRole('radio', { name: /^Meine Kontakte ausser/ }).click()
  await leas.getByRole('switch', { name: 'Mia' }).click()
  await knopf(leas, 'Speichern').click()
  await expect(leas.getByText('Meine Kontakte ausser …')).toBeVisible()
  await mias.reload()
  await expect(knopf(mias, 'Text-Status schreiben')).toBeVisible()
  await expect(knopf(mias, /^Story von Lea/)).toHaveCount(0)

  await mias.goto('/matches')
  await expect(mias.getByRole('heading', { name: 'Chats' })).toBeVisible()
  await hinunter(mias, knopf(mias, 'Meinen Status ansehen'))
})

const gesehen = (
  { lager }: { lager: { zustand: { stories: { stories: object } } } },
  von: string,
  wer: string,
) =>
  Object.values(lager.zustand.stories.stories).filter(
    (eine) => eine.von === von && wer in eine.gesehen && eine.at > Date.now() - 86_400_000,
  ).length

test.describe('the private area', () => {
  // The code by which a browser proves who has forgotten their PIN.
  test.use({ zugaben: true })

  test('what is private opens with the PIN alone, and whoever forgot it proves who they are', async ({
    fenster,
    velun,
  }) => {
    const page = await fenster('lea', '/profil')
    await knopf(page, /^Meine Beiträge/).click()
    const fach = (name: string | RegExp) => page.getByRole('tab', { name })
    await fach('Archiv · 3').click()
    await page.getByLabel('Suchen: Ort, Datum, Event').fill('säntis')
    await expect(knopf(page, 'Wieder teilen')).toHaveCount(1)
    await knopf(page, 'Wieder teilen').click()
    await expect(fach('Aktiv · 3')).toBeVisible()
    await knopf(page, 'In Privat').click()
    await expect(fach('Archiv · 2')).toBeVisible()

    const pin = page.getByLabel('PIN eingeben').last()
    await fach(/Privat$/).click()
    await pin.fill('1234')
    await page.keyboard.press('Enter')
    await expect(fach(/Privat · 1/)).toHaveAttribute('aria-selected', 'true')
    await expect(page.getByText('📍 Säntis')).toBeVisible()

    await page.reload()
    await fach(/Privat$/).click()
    for (let n = 0; n < 5; n++) {
      await pin.fill('0000')
      await page.keyboard.press('Enter')
      await expect(page.getByText(/Falsche PIN/)).toBeVisible()
    }
    await pin.fill('1234')
    await page.keyboard.press('Enter')
    await expect(page.getByText(/Der nächste Versuch/)).toBeVisible()
    await knopf(page, 'PIN vergessen?').click()
    await page.getByLabel('6-stelliger Code').fill(await gesendet(velun, velun.mitglied('lea').nummer))
    await knopf(page, 'Öffnen').last().click()
    await expect(page.getByText('PIN für den privaten Bereich festlegen')).toBeVisible()
    await pin.fill('5678')
    await page.keyboard.press('Enter')
    await knopf(page, 'Aus Privat holen').click()
    await expect(page.getByText('Noch nichts im privaten Bereich.')).toBeVisible()
  })
})

test("the keyboard brings a friend's card in whole, with a ring that no box cuts off", async ({
  fenster,
}) => {
  // So wide that the third friend's card shows by a finger's breadth.
  const page = await fenster('lea', '/statusreiter', { breite: 390 })
  const noah = page.getByRole('button', { name: /^Story von Noah/ })
  await expect(noah).not.toBeInViewport({ ratio: 0.9 })
  await page.getByRole('button', { name: /^Story von Elif/ }).press('Tab')
  await expect(noah).toBeFocused()
  await expect(noah).toBeInViewport({ ratio: 1 })
  await expect(noah).toHaveCSS('outline-offset', '-2px')
})

test('a thousand posts are drawn as they come into sight', async ({ fenster, velun }) => {
  const { stories } = velun.lager.zustand.stories
  const leer = {
    art: 'foto',
    width: 9,
    height: 16,
    dateien: {},
    gesehen: {},
    reaktionen: {},
    stimmen: {},
  } as const
  for (let n = 0; n < 1000; n++) {
    const overlay = { textstatus: { text: `Gipfel ${n}` } }
    const at = Date.now() - 90_000_000 - n
    stories[`viele-${n}`] = {
      ...structuredClone(leer),
      von: 'lea',
      at,
      fuer: 'freunde',
      stand: 'approved',
      overlay,
    }
  }
  const page = await fenster('lea', '/beitraege')
  await page.getByRole('tab', { name: 'Archiv · 1003' }).click()
  const kacheln = page.getByRole('button', { name: /^Ansehen/ })
  await expect(kacheln.first()).toBeVisible()
  expect(await kacheln.count()).toBeLessThan(100)
})

test('from the camera one thumb leads to the chats, to what friends are up to and to the own posts', async ({
  fenster,
}) => {
  const page = await fenster('lea', '/kamera')
  for (const [dx, dy, wo] of [
    [140, 0, /matches/],
    [-140, 0, /statusreiter/],
    [0, -160, /beitraege/],
  ] as const) {
    await expect(page.getByRole('button', { name: /^Foto machen/ })).toBeVisible()
    await page.mouse.move(180, 400)
    await page.mouse.down()
    await page.mouse.move(180 + dx, 400 + dy, { steps: 4 })
    await page.mouse.up()
    await expect(page).toHaveURL(wo)
    await page.goto('/kamera')
  }
})
