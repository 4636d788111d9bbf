import type { Page } from '@playwright/test'
import { zusagen } from './beitreten'
import { expect, falten, gesendet, sieht, test, verdecken } from './velun'

/** Pimo's bubble on the screen in front. */
const blase = (page: Page) => page.getByRole('group', { name: 'PIMO' }).filter({ visible: true })

const tippen = (page: Page, name: string) => blase(page).getByRole('button', { name }).click()

test('Pimo leads somebody from the link of a promoter to their first message', async ({ page, velun }) => {
  velun.promoter('lea')
  await page.goto(`${velun.backend}/start?p=LEAPRO&wibo=kunde`)
  await page.getByRole('link', { name: 'Registrieren' }).click()
  await expect(blase(page)).toContainText('Schritt 1 von')
  await tippen(page, 'Weiter')
  await expect(blase(page)).toContainText('Wie heisst du?')
  // Closed and opened again, from here on without the link's words.
  const alterPlatz = 'velun_wibo_platz_gast'
  await page.evaluate((name) => localStorage.setItem(name, '{"x":1}'), alterPlatz)
  await page.goto('/register')
  await expect(blase(page)).toContainText('Wie heisst du?')
  expect(await page.evaluate((name) => localStorage.getItem(name), alterPlatz)).toBeNull()
  await page.getByText('Ich will Menschen treffen').click()
  await page.getByLabel('Vorname').fill('Eva')
  await page.getByLabel('Nachname').fill('Muster')
  await page.getByLabel('E-Mail', { exact: true }).fill('eva@velun.example')
  await page.getByLabel('Handynummer').fill('079 123 45 67')
  await tippen(page, 'PIMO ausblenden')
  await zusagen(page)
  await expect(page.getByLabel('6-stelliger Code')).toBeVisible()
  await page.getByRole('button', { name: 'PIMO zeigen' }).last().click()
  await expect(blase(page)).toContainText('Bei deinen Chats warte ich')
  await page.getByLabel('6-stelliger Code').fill(await gesendet(velun, 'eva@velun.example'))
  await page.getByLabel('Tag').fill('1')
  await page.getByLabel('Monat').fill('2')
  await page.getByLabel('Jahr').fill('2000')
  await page.getByRole('button', { name: 'Weiter' }).click()
  await page.getByRole('button', { name: 'Später weitermachen' }).click()

  await page.goto('/matches')
  await page.getByRole('button', { name: 'Nein, alle Funktionen' }).click()
  await expect(blase(page)).toContainText('sag Hallo')
  await page.getByRole('button', { name: 'Vera' }).click()
  await page.getByPlaceholder('Schreib Vera …').fill('Hoi Vera!')
  await page.keyboard.press('Enter')
  // Whoever writes has a number that is theirs.
  await page.getByRole('button', { name: 'Code senden' }).click()
  await page
    .getByLabel('6-stelliger Code')
    .last()
    .fill(await gesendet(velun, '+41791234567'))
  await page.getByRole('button', { name: 'Bestätigen' }).last().click()
  await page.getByRole('button', { name: 'Zu den Chats' }).click()
  await sieht(page, 'Hoi Vera!')
  await page.getByRole('button', { name: 'Zurück' }).click()
  await tippen(page, 'Weiter')
  await tippen(page, 'Weiter')
  await expect(blase(page)).toBeHidden()
  await page.reload()
  await sieht(page, 'Hoi Vera!')
  await expect(page.getByTestId('pimo-figur')).toBeHidden()
})

test('a promoter sends Pimo along, switches Pimo off and on, and is led to the end in every window', async ({
  velun,
  fenster,
}) => {
  velun.promoter('lea')
  velun.lager.zustand.wibo.lea = {
    fluss: 'beides',
    schritt: 'chats',
    ausgeblendet: false,
    fertig: false,
    aus: false,
  }
  const lea = await fenster('lea', '/matches')
  await expect(blase(lea)).toContainText('sag Hallo')
  await lea.goto(`${velun.adresse}/promoter`)
  await expect(blase(lea)).toContainText('Öffne diese Karte')
  await falten(lea, 'Startseite teilen')
  await tippen(lea, 'Weiter')
  await lea.getByRole('checkbox', { name: 'PIMO mitsenden' }).click()
  await lea.getByRole('radio', { name: 'Kunde + Promoter' }).click()
  await sieht(lea, /\/start\?p=LEAPRO&wibo=beides$/)
  await tippen(lea, 'Weiter')
  const zweites = await lea.context().newPage()
  await zweites.goto(`${velun.adresse}/konto`)
  await falten(zweites, 'Erscheinungsbild')
  const schalter = zweites.getByRole('switch', { name: 'PIMO zeigen' })
  await schalter.click()
  await expect(schalter).toBeEnabled()
  await lea.reload()
  await sieht(lea, 'Dein Promoter-Bereich')
  await expect(blase(lea)).toBeHidden()
  await schalter.click()
  await expect(schalter).toBeEnabled()
  await zweites.goto(`${velun.adresse}/matches`)
  await expect(blase(zweites)).toContainText('Dann schick mich hier mit')
  await verdecken(zweites, true)
  await lea.reload()
  await tippen(lea, 'Weiter')
  await expect(blase(lea)).toBeHidden()
  await verdecken(zweites, false)
  await expect(blase(zweites)).toBeHidden()
})
