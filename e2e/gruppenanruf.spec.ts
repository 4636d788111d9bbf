import type { Page } from '@playwright/test'
import { expect, sieht, siehtNichtMehr, spaeter, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

/** Everybody on these phones sees and hears all the others. */
async function zusammen(...seiten: Page[]) {
  for (const page of seiten) {
    await expect(page.getByText(`${seiten.length} im Anruf`)).toBeVisible({ timeout: 20_000 })
    const toene = page.locator('audio')
    await expect(toene).toHaveCount(seiten.length - 1)
    const laufen = () =>
      toene.evaluateAll((alle: HTMLAudioElement[]) => alle.every((ton) => !ton.paused && ton.currentTime > 0))
    await expect.poll(laufen, { timeout: 20_000 }).toBe(true)
    await expect
      .poll(() =>
        page
          .locator('video')
          .evaluateAll((alle: HTMLVideoElement[]) => alle.filter((bild) => bild.videoWidth > 100).length),
      )
      .toBe(seiten.length)
  }
}

test('two talk and add a third, who leaves and comes back; the last one out ends it', async ({
  velun,
  zuZweit,
  fenster,
}) => {
  test.slow()
  velun.gespraech(['anna', 'clara'], 'Bis später!')
  velun.gespraech(['anna', 'ben'], 'Hast du Zeit?')
  const [annas, bens] = await zuZweit('anna', 'ben')
  const claras = await fenster('clara', '/anrufe')
  await knopf(annas, 'Videoanruf').click()
  await sieht(bens, knopf(bens, 'Annehmen'))
  await knopf(bens, 'Annehmen').click()

  await knopf(annas, 'Person hinzufügen').click({ timeout: 20_000 })
  await annas.getByRole('checkbox', { name: 'Clara' }).click()
  await knopf(annas, 'Person hinzufügen').last().click()
  // Her notification leads there, and asks first, as does a mere address.
  const anruf = () => Object.values(velun.lager.zustand.calls.gruppenanrufe)[0]
  await expect.poll(() => anruf()?.leute.clara?.status).toBe('klingelt')
  const adresse = `${velun.adresse}/gruppenanruf?id=${anruf()?.id}&auto=1&kamera=1`
  await claras.goto(adresse)
  await knopf(claras, 'Beitreten').click()
  await zusammen(annas, bens, claras)

  await knopf(claras, 'Anruf verlassen').click()
  await expect(claras.getByText('Du hast den Anruf verlassen.')).toBeVisible()
  await expect(annas.getByText('2 im Anruf')).toBeVisible()
  await claras.goto(adresse)
  await expect(knopf(claras, 'Beitreten')).toBeVisible()
  expect(anruf()?.leute.clara?.status).toBe('weg')
  await knopf(claras, 'Beitreten').click()
  await zusammen(annas, bens, claras)
  await claras.goto(adresse)
  await expect.poll(() => anruf()?.leute.clara?.status).toBe('weg')

  for (const page of [annas, bens]) await knopf(page, 'Anruf verlassen').click()
  await sieht(claras, 'Anruf beendet.')
  expect(anruf()?.ende).toBeTruthy()
})

test('a group finds a call that runs, and its members plan the next one', async ({ velun, zuZweit }) => {
  velun.chat(['anna', 'ben', 'clara'], { id: 'k_abend', art: 'gruppe', name: 'Spielabend' })
  const [annas, bens] = await zuZweit('anna', 'ben', '/raum/k_abend')
  await knopf(annas, 'Gruppen-Sprachanruf').click()
  await sieht(annas, 'Es klingelt bei Ben, Clara …')
  const laufender = knopf(bens, /^Laufender Gruppenanruf · 1 im Anruf/)
  await sieht(bens, laufender)
  await laufender.click()
  await expect(annas.getByText('2 im Anruf')).toBeVisible()
  for (const page of [annas, bens]) await knopf(page, 'Anruf verlassen').click()
  await sieht(bens, knopf(bens, 'Gruppen-Sprachanruf'))

  for (const page of [annas, bens]) await page.goto(`${velun.adresse}/anrufe`)
  await expect(knopf(bens, /^Spielabend, Eingehend, Heute/)).toBeVisible()
  await expect(knopf(annas, 'Spielabend zurückrufen')).toBeVisible()
  await knopf(annas, 'Anruf planen').click()
  await knopf(annas, 'Spielabend Gruppe').click()
  await annas.getByPlaceholder('Worum geht es? (freiwillig)').fill('Wer bringt was?')
  await knopf(annas, 'Planen').click()
  await expect(knopf(annas, 'Absagen: Spielabend')).toBeVisible()
  await bens.reload()
  await expect(bens.getByText('von Anna')).toBeVisible()
  await expect(knopf(bens, 'Beitreten')).toBeHidden()

  for (const plan of Object.values(velun.lager.zustand.calls.plaene)) plan.start = Date.now() + 5 * 60_000
  await spaeter(bens, 31_000)
  await sieht(bens, knopf(bens, 'Beitreten'))
  await knopf(annas, 'Absagen: Spielabend').click()
  await knopf(annas, 'Absagen').click()
  await spaeter(bens, 31_000)
  await siehtNichtMehr(bens, 'von Anna')
})

test.describe('calls of several in a browser', () => {
  // That one rings there, or goes on without the member, our back end alone tells.
  test.use({ zugaben: true })

  test('whoever is rung is led in, and whoever left finds the way back', async ({ velun, zuZweit }) => {
    velun.chat(['anna', 'ben'], { id: 'k_abend', art: 'gruppe', name: 'Spielabend' })
    const [annas, bens] = await zuZweit('anna', 'ben', '/raum/k_abend')
    await bens.goto(`${velun.adresse}/anrufe`)
    await knopf(annas, 'Gruppen-Sprachanruf').click()
    const ruf = knopf(bens, /Anna ruft die Gruppe/)
    await sieht(bens, ruf)
    await ruf.click()
    await knopf(bens, 'Beitreten').click()
    await expect(annas.getByText('2 im Anruf')).toBeVisible()
    await knopf(bens, 'Anruf verlassen').click()
    await sieht(bens, knopf(bens, /^Spielabend · 1 im Anruf/))
  })
})
