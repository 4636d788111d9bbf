import type { Page } from '@playwright/test'
import { expect, netz, sieht, spaeter, test } from './velun'

const knopf = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** Both hear each other: the time runs, and what arrives has a sound. */
async function reden(...seiten: Page[]) {
  for (const page of seiten) {
    await expect(page.getByText(/^\d+:\d\d$/).filter({ visible: true })).toBeVisible({ timeout: 20_000 })
    await expect
      .poll(() =>
        page.locator('audio').evaluate((ton: HTMLAudioElement) => !ton.paused && ton.currentTime > 0),
      )
      .toBe(true)
  }
}

/** How wide the other's moving picture is. */
const bildbreite = (page: Page) =>
  page
    .locator('video')
    .first()
    .evaluate((bild: HTMLVideoElement) => bild.videoWidth)

test('one calls, the other answers, both see each other, and a lost line is found again', async ({
  velun,
  zuZweit,
}) => {
  velun.gespraech(['anna', 'ben'], 'Hast du Zeit?')
  const [annas, bens] = await zuZweit('anna', 'ben')
  await knopf(annas, 'Videoanruf').click()
  await sieht(annas, 'Es klingelt …')
  // Wherever in the app he is.
  await sieht(bens, knopf(bens, 'Annehmen'))
  await knopf(bens, 'Annehmen').click()
  await reden(annas, bens)
  await expect.poll(() => bildbreite(annas)).toBeGreaterThan(100)

  await knopf(bens, 'Kamera ausschalten').click()
  await expect(annas.locator('video')).toHaveCount(1)
  await knopf(bens, 'Kamera einschalten').click()
  await expect(annas.locator('video')).toHaveCount(2)

  // The back end is out of reach for a while; the two go on.
  await netz(bens, 'weg')
  await bens.waitForTimeout(3000)
  await netz(bens, 'gut')
  await reden(annas, bens)
  for (const page of [annas, bens]) await expect(page.getByText(/^Verbindung unterbrochen/)).toBeHidden()

  await knopf(annas, 'Auflegen').click()
  await expect(annas.getByText('Anruf beendet.')).toBeVisible()
  await expect(bens.getByText('Anruf beendet.')).toBeVisible()
  await sieht(annas, /Videoanruf/)
  await expect(annas.getByRole('button', { name: /^Videoanruf \d+ Sek\./ })).toBeVisible()
})

test('a call that nobody takes is missed on one side; no address begins or answers one', async ({
  velun,
  zuZweit,
}) => {
  velun.gespraech(['anna', 'ben'], 'Hast du Zeit?')
  const [annas, bens] = await zuZweit('anna', 'ben')
  await knopf(annas, 'Anrufen').click()
  await sieht(bens, knopf(bens, 'Ablehnen'))
  const [id = ''] = Object.keys(velun.lager.zustand.calls.laufend)
  await bens.goto(`${velun.adresse}/anruf?id=${id}&annehmen=1&daten=%7B%22video%22%3Atrue%7D`)
  await expect(bens).toHaveURL(/anrufe$/)
  expect(velun.lager.zustand.calls.laufend[id]?.status).toBe('klingelt')

  // Her window closes: it rings no more.
  await annas.goto('about:blank')
  await expect.poll(() => velun.lager.zustand.calls.anrufe[id]?.status).toBe('verpasst')
  await spaeter(bens, 5000)
  await bens.reload()
  await expect(bens.getByLabel(/^Anna, Verpasst/)).toBeVisible()

  await annas.goto(`${velun.adresse}/anrufe`)
  await expect(annas.getByLabel(/^Ben, Ausgehend/)).toBeVisible()
  await knopf(annas, 'Ben zurückrufen').click()
  await sieht(bens, knopf(bens, 'Ablehnen'))
  await knopf(bens, 'Ablehnen').click()
  // It stands there for two seconds.
  await expect(async () => {
    await spaeter(annas, 1000)
    await expect(annas.getByText('Nicht angenommen.')).toBeVisible({ timeout: 200 })
  }).toPass({ intervals: [0] })
})

test('two who call each other at the same moment talk, though one reply never comes', async ({
  velun,
  zuZweit,
}) => {
  velun.gespraech(['anna', 'ben'], 'Um acht?')
  const [annas, bens] = await zuZweit('anna', 'ben')
  for (const page of [annas, bens]) {
    let verschluckt = false
    await page.route('**/signale?*', (ruf) => {
      if (verschluckt) return ruf.continue()
      verschluckt = true
    })
  }
  await Promise.all([knopf(annas, 'Anrufen').click(), knopf(bens, 'Anrufen').click()])
  await expect(annas.getByText(/^\d+:\d\d$/).filter({ visible: true })).toBeVisible({ timeout: 12_000 })
  await reden(annas, bens)
  // Neither has missed the other.
  const vergangene = Object.values(velun.lager.zustand.calls.anrufe)
  expect(vergangene.filter(({ von, an }) => [von, an].sort().join() === 'anna,ben')).toEqual([])
})

test('a window that closes ends the call for the other, who does not wait for it', async ({
  velun,
  zuZweit,
}) => {
  velun.gespraech(['anna', 'ben'], 'Hast du Zeit?')
  const [annas, bens] = await zuZweit('anna', 'ben')
  await knopf(annas, 'Anrufen').click()
  await sieht(bens, knopf(bens, 'Annehmen'))
  // He was just typing.
  await bens.keyboard.press('Enter')
  // The reply to his yes gets lost, and the second is refused: he has accepted already.
  await bens.route(
    '**/annehmen',
    async (ruf) => {
      await ruf.fetch()
      await ruf.abort()
    },
    { times: 1 },
  )
  await knopf(bens, 'Annehmen').click()
  await reden(annas, bens)
  await bens.close()
  await expect(annas.getByText('Anruf beendet.')).toBeVisible()
})

test.describe('before her selfie', () => {
  // Who can't be called yet, a back end need not say beforehand.
  test.use({ zugaben: true })

  test('a member sees whom she can call, and where she takes one', async ({ fenster }) => {
    const elif = await fenster('elif', '/anrufe')
    await knopf(elif, 'Anrufen').click()
    await expect(knopf(elif, 'Sprachanruf: Mia')).toBeVisible()
    await expect(elif.getByText('Das geht, sobald du ein Selfie gemacht hast.')).toBeVisible()
    await expect(knopf(elif, 'Sprachanruf: Lea')).toBeHidden()
    await knopf(elif, 'Selfie machen').click()
    await expect(elif).toHaveURL(/profil/)
  })
})
