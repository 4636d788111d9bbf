import type { Page } from '@playwright/test'
import { annehmen, bitten } from '../backend/friends/freundschaft'
import type { Velun } from './starten'
import { expect, netz, sieht, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

async function sagen(page: Page, text: string) {
  await page.getByRole('textbox').last().fill(text)
  await page.getByRole('button', { name: 'Senden', exact: true }).click()
}

/** Anna lives in Bern, where there is a café, and Lea is her friend. */
function inBern(velun: Velun) {
  const { zustand } = velun.lager
  const [anna, lea] = [velun.mitglied('anna'), velun.mitglied('lea')]
  Object.assign(zustand.profile.anna ?? {}, { standort: { wo: { lat: 46.95, lon: 7.44 }, radius_km: 50 } })
  bitten(zustand, anna, 'lea')
  annehmen(zustand, lea, 'anna')
  return zustand
}

test('a sentence becomes an experience that the friend sees and nobody else', async ({ fenster, velun }) => {
  const zustand = inBern(velun)
  // At some hours Lea's own table is at this very time.
  delete zustand.partner.buchungen['lea-tisch']
  const page = await fenster('anna', '/pimo')
  await page.getByLabel('Was hast du vor?').fill('Mittagessen mit Lea übermorgen')
  await page.getByLabel('Was hast du vor?').press('Enter')
  await expect(page.getByText('Freie Zeiten bei Café Lindenhof')).toBeVisible()
  const [erste, zweite] = await page.getByRole('radio', { name: /frei$/ }).allInnerTexts()
  await page.getByLabel('Titel').fill('Zmittag')

  // Somebody else takes the time first.
  const plan = zustand.planer.plaene.anna?.id
  const gebucht = page.waitForRequest(/planen\/bestaetigen/)
  for (const betrieb of Object.values(zustand.partner.betriebe)) {
    for (const eine of betrieb.leistungen) if (eine.id === 'tisch') eine.plaetze = 1
  }
  await knopf(page, 'Ja, so machen wir es').click()
  await gebucht
  await expect(page.getByRole('alert')).toContainText('nicht mehr frei')
  await expect(page.getByLabel('Titel')).toHaveValue('Zmittag')
  await expect(page.getByText(erste ?? '')).toBeHidden()
  expect([zweite === erste, zustand.planer.plaene.anna?.id]).toEqual([false, plan])

  await page.getByText('Ohne Partner planen').click()
  await expect(knopf(page, 'Ja, so machen wir es')).toBeDisabled()
  await page.getByLabel('Treffpunkt').fill('Rosengarten Bern')
  await page.getByRole('switch', { name: 'öffentlicher Ort' }).click()
  await knopf(page, 'Ja, so machen wir es').dblclick()
  await expect(page.getByText('Eingeladen: Lea.')).toBeVisible()
  const ihre = Object.entries(zustand.experiences.erlebnisse).filter(
    ([, eines]) => eines.gastgeber === 'anna',
  )
  expect(ihre).toHaveLength(1)
  await knopf(page, 'Zum Erlebnis').click()
  await expect(page.getByText('Rosengarten Bern')).toBeVisible()

  const weg = `/erlebnis/${ihre[0]?.[0]}`
  const leas = await fenster('lea', weg)
  await sieht(leas, 'Zmittag')
  const noahs = await fenster('noah', weg)
  await sieht(noahs, 'Das gibt es hier nicht.')
})

test.describe('a reply that was lost', () => {
  // Only a back end that knows tries by their name takes both for one answer.
  test.use({ zugaben: true })

  test('an answer whose reply was lost still answers the same question', async ({ fenster, velun }) => {
    inBern(velun)
    const page = await fenster('anna', '/planen')
    await sagen(page, 'Irgendwas Schönes')
    await page.route(
      '**/me/pimo/planen',
      async (ruf) => {
        await ruf.fetch()
        await ruf.abort()
      },
      { times: 1 },
    )
    const essen = page.getByRole('checkbox', { name: 'Essen gehen' })
    await essen.click()
    await expect(page.getByRole('alert')).toBeVisible()
    await essen.click()
    await page.getByRole('checkbox', { name: 'Morgen' }).click()
    await expect(page.getByText(/^Wann: /)).toBeVisible()
  })
})

test('the support answers, takes back what did not arrive, and hands over to a person', async ({
  fenster,
  velun,
}) => {
  velun.mitglied('vera', { teamrolle: 'intern' })
  const page = await fenster('anna', '/support')
  await expect(page.getByText('Hallo! Ich bin PIMO')).toBeVisible()
  await netz(page, 'weg')
  await sagen(page, 'Was ist ein Doppelherz?')
  await expect(page.getByRole('alert')).toContainText('Keine Verbindung')
  await expect(page.getByRole('textbox')).toHaveValue('Was ist ein Doppelherz?')
  await netz(page, 'gut')
  await knopf(page, 'Senden').click()
  await knopf(page, 'Hat nicht geholfen').click()
  await expect(page.getByText('das Team bringt es mir bei')).toBeVisible()

  await sagen(page, 'Ich will mein Geld zurück')
  await knopf(page, 'ein Mensch soll übernehmen').dblclick()
  await expect(page).toHaveURL(/\/chat\//)
  await expect(page.getByText('Ich will mein Geld zurück')).toHaveCount(1)
  const veras = await fenster('vera', new URL(page.url()).pathname)
  await sagen(veras, 'Ich schaue es mir an.')
  await sieht(page, 'Ich schaue es mir an.')
})
