import type { Page } from '@playwright/test'
import { chatWeg, expect, netz, sieht, siehtNichtMehr, spaeter, test } from './velun'

const schalter = (page: Page, name: string | RegExp) => page.getByRole('switch', { name })
const speichern = (page: Page) => page.getByRole('button', { name: 'Speichern' })

test('who hides when they are online no longer sees it of others either, and back again', async ({
  fenster,
  velun,
}) => {
  const chat = chatWeg(velun, 'lea', 'noah')
  const [leas, noahs, konto] = await Promise.all([
    fenster('lea', chat),
    fenster('noah', chat),
    fenster('lea', '/konto'),
  ])
  await sieht(leas, 'online')
  await sieht(noahs, 'online')
  await schalter(konto, /«online»/).click()
  await siehtNichtMehr(leas, leas.getByText('online', { exact: true }))
  await siehtNichtMehr(noahs, noahs.getByText('online', { exact: true }))
  await schalter(konto, /«online»/).click()
  await sieht(noahs, 'online')
})

test('a refused switch goes back and says why; a consent stays as it was', async ({ fenster, velun }) => {
  const page = await fenster('lea', '/konto')
  const alle = page.getByRole('switch', { disabled: false })
  await expect(schalter(page, /Lesebestätigung/)).toBeChecked()
  await expect(schalter(page, 'Über meine Telefonnummer findbar')).toBeVisible()
  await expect(schalter(page, 'Auffindbar über @Name')).toBeVisible()
  const vorher = await alle.evaluateAll((einer) => einer.map((er) => er.ariaChecked))
  velun.stoppen()
  for (let i = 0; i < vorher.length; i++) {
    await alle.nth(i).click()
    await expect(page.getByRole('alert').first()).toContainText('Keine Verbindung')
  }
  await page.getByRole('checkbox', { name: 'KI-Verarbeitung (PIMO)' }).click()
  await page.getByRole('radio', { name: 'Verborgen' }).click()
  await expect(page.getByRole('radio', { name: 'Öffentlich' })).toBeChecked()
  await expect(page.getByRole('checkbox', { name: 'KI-Verarbeitung (PIMO)' })).toBeChecked()
  expect(await alle.evaluateAll((einer) => einer.map((er) => er.ariaChecked))).toEqual(vorher)
  velun.starten()
  await schalter(page, /Lesebestätigung/).click()
  await expect(page.getByRole('alert')).toHaveCount(0)
  await expect.poll(() => velun.lager.zustand.profile.lea?.angaben.read_receipts).toBe(false)
})

test('a new name stands in the header at once, a mood in the chat of the other until tonight', async ({
  fenster,
  velun,
}) => {
  const page = await fenster('lea', '/konto')
  await page.getByLabel('Anzeigename').fill('Lena')
  await speichern(page).first().click()
  await sieht(page, /^Lena · /)
  await page.getByRole('checkbox', { name: 'Beim Sport' }).click()
  await page.getByRole('radio', { name: 'Heute' }).click()
  await speichern(page).nth(1).click()
  await sieht(page, 'Gerade: 🚴 Beim Sport')
  velun.chat(['lea', 'noah'])
  const noah = await fenster('noah', '/matches')
  await sieht(noah, 'Lena')
  await sieht(noah, '🚴 Beim Sport')
  await noah.getByText('Lena').click()
  await expect(noah).toHaveURL(/chat/)
})

test('a taken @name is refused in words, a free one is kept and locked', async ({ fenster, velun }) => {
  velun.mitglied('noah', { benutzername: 'gipfel' })
  const page = await fenster('lea', '/konto')
  const feld = page.getByLabel('@Name ändern')
  await feld.fill('@Gipfel')
  await feld.press('Enter')
  await sieht(page, '@gipfel ist schon vergeben.')
  await feld.fill('gipfel.lea')
  await feld.press('Enter')
  await sieht(page, 'Gespeichert ✓')
  await expect(feld).not.toBeEditable()
  await page.getByRole('button', { name: 'QR-Code' }).click()
  await expect(page.getByRole('img', { name: 'QR-Code' })).toBeVisible()
})

test('a withdrawal names the rooms it costs; without that answer nothing is withdrawn', async ({
  fenster,
  velun,
}) => {
  velun.chat(['lea', 'ruth'], { id: 'gesundheit', art: 'thema', raum: 'gesundheit', name: 'Gesundheit' })
  const { einwilligungen = {} } = velun.lager.zustand.profile.lea ?? {}
  einwilligungen.gesundheit = { version: 'v1', seit: 0 }
  const page = await fenster('lea', '/konto')
  const zeile = page.getByRole('checkbox', { name: /^Gesundheitsangaben/ })
  await page.route('**/me/consents/folgen', (weg) => weg.abort())
  await zeile.click()
  await expect(page.getByRole('alert')).toContainText('Keine Verbindung')
  await page.unroute('**/me/consents/folgen')

  await zeile.click()
  await sieht(page, /Damit verlässt du .*Gesundheit.*gelöscht/)
  await page.getByRole('button', { name: 'Abbrechen' }).click()
  await expect(zeile).toBeChecked()
  await zeile.click()
  await page.getByRole('button', { name: 'widerrufen', exact: true }).click()
  await expect(zeile).toHaveCount(0)
  expect(velun.lager.zustand.chats.chats.gesundheit?.leute).toEqual(['ruth'])
})

test('a half-typed name outlives a change of language; whoever has something unsent is asked before signing out', async ({
  fenster,
  velun,
}) => {
  const page = await fenster('lea', chatWeg(velun, 'lea', 'noah'))
  await netz(page, 'weg')
  await page.getByLabel(/^Schreib /).fill('Bis gleich!')
  await page.keyboard.press('Enter')
  await sieht(page, 'Wird gesendet …')
  velun.stoppen()
  await netz(page, 'gut')
  await page.evaluate(() => {
    history.pushState(null, '', '/konto')
    dispatchEvent(new PopStateEvent('popstate'))
  })
  await page.getByRole('button', { name: 'Abmelden' }).click()
  await sieht(page, /Noch nicht gesendet: 1/)
  await page.getByRole('button', { name: 'Abbrechen' }).click()
  velun.starten()
  await spaeter(page)

  await page.getByLabel('Anzeigename').fill('Lea-Mar')
  await page.getByRole('button', { name: 'Sprache: Deutsch' }).click()
  await page.getByRole('radio', { name: 'Русский' }).click()
  await expect.poll(() => velun.lager.zustand.mitglieder.lea?.konto.language).toBe('ru')
  await expect(page.locator('input[value="Lea-Mar"]')).toBeVisible()
})
