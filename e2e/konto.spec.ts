import type { Locator, Page } from '@playwright/test'
import { chatWeg, einzeln, expect, falten, nochmalLaden, sieht, siehtNichtMehr, test } from './velun'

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
  await falten(konto, 'Chat')
  await schalter(konto, /«online»/).click()
  await siehtNichtMehr(leas, leas.getByText('online', { exact: true }))
  await siehtNichtMehr(noahs, noahs.getByText('online', { exact: true }))
  await schalter(konto, /«online»/).click()
  await sieht(noahs, 'online')
})

test('what the back end refuses goes back, and one line says why', async ({ fenster, velun }) => {
  const page = await fenster('lea', '/konto')
  for (const karte of ['Chat', 'Freunde & Kontakte', 'Einwilligungen', 'Auf der Suche?', 'Dein @Name'])
    await falten(page, karte)
  const sofort = page.getByRole('switch', { name: /im Chat|«online»|Anderen zeigen|Telefonnummer/ })
  const wartend = [
    page.getByRole('checkbox', { name: 'KI-Verarbeitung (PIMO)' }),
    page.getByRole('radio', { name: 'Verborgen' }),
  ]
  const stand = () => sofort.evaluateAll((alle) => alle.map((einer) => einer.ariaChecked))
  await expect(sofort).toHaveCount(6)
  await expect(schalter(page, /Lesebestätigung/)).toBeChecked()
  const vorher = await stand()
  velun.stoppen()
  for (const einer of [...(await sofort.all()), ...wartend]) {
    await einer.click()
    await expect(page.getByRole('alert')).toContainText('Keine Verbindung')
  }
  await expect(page.getByRole('radio', { name: 'Öffentlich' })).toBeChecked()
  await expect(wartend[0] as Locator).toBeChecked()
  await expect.poll(stand).toEqual(vorher)
  await schalter(page, 'Auffindbar über @Name').click()
  await expect(page.getByRole('alert')).toHaveCount(2)
  await expect(schalter(page, 'Auffindbar über @Name')).toBeChecked()

  velun.starten()
  await schalter(page, 'Auffindbar über @Name').click()
  await schalter(page, /Lesebestätigung/).click()
  await expect(page.getByRole('alert')).toHaveCount(0)
  await expect.poll(() => velun.lager.zustand.profile.lea?.angaben.read_receipts).toBe(false)
  expect(velun.mitglied('lea').findbar_benutzername).toBe(false)
})

test('a new name stands in the header at once, a mood in the chats of the other', async ({ fenster }) => {
  const page = await fenster('lea', '/konto')
  await falten(page, 'Name & Info')
  await page.getByLabel('Anzeigename').fill('Lena')
  await speichern(page).first().click()
  await sieht(page, /^Lena · /)
  await page.getByRole('checkbox', { name: 'Beim Sport' }).click()
  await page.getByRole('radio', { name: 'Heute' }).click()
  await speichern(page).nth(1).click()
  await sieht(page, 'Gerade: 🚴 Beim Sport')
  const noah = await fenster('noah', '/matches')
  await sieht(noah, 'Lena')
  await sieht(noah, '🚴 Beim Sport')
})

test('a taken @name is refused in words, a free one is kept and locked', async ({ fenster, velun }) => {
  velun.mitglied('noah').benutzername = 'gipfel'
  const page = await fenster('lea', '/konto')
  await falten(page, 'Dein @Name')
  const feld = page.getByLabel('@Name ändern')
  await feld.fill('@Gipfel')
  await feld.press('Enter')
  await sieht(page, '@gipfel ist schon vergeben.')
  await feld.fill('gipfel.lea')
  await feld.press('Enter')
  await sieht(page, 'Gespeichert ✓')
  await expect(feld).not.toBeEditable()
  await page.getByRole('button', { name: 'QR-Code', exact: true }).click()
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
  await falten(page, 'Einwilligungen')
  const zeile = page.getByRole('checkbox', { name: /^Gesundheitsangaben/ })
  // While a call of its row runs, a tap does nothing.
  const tippen = async () => {
    await expect(page.locator('[aria-busy=true]')).toHaveCount(0)
    await zeile.click()
  }
  await einzeln(page)
  await page.route('**/me/consents/folgen', (weg) => weg.abort())
  await tippen()
  await expect(page.getByRole('alert')).toContainText('Keine Verbindung')
  await page.unroute('**/me/consents/folgen')

  await tippen()
  await sieht(page, /Damit verlässt du .*Gesundheit.*gelöscht/)
  await page.getByRole('button', { name: 'Abbrechen' }).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(zeile).toBeChecked()
  await tippen()
  await page.getByRole('button', { name: 'widerrufen', exact: true }).click()
  await expect(zeile).toHaveCount(0)
  expect(velun.lager.zustand.chats.chats.gesundheit?.leute).toEqual(['ruth'])
})

test('a half-typed name outlives a change of language; whoever has something unsent is asked before signing out', async ({
  fenster,
  velun,
}) => {
  const page = await fenster('lea', chatWeg(velun, 'lea', 'noah'))
  await expect(page.getByLabel(/^Schreib /)).toBeVisible()
  velun.stoppen()
  await page.getByLabel(/^Schreib /).fill('Bis gleich!')
  await page.keyboard.press('Enter')
  await page.evaluate(() => {
    history.pushState(null, '', '/konto')
    dispatchEvent(new PopStateEvent('popstate'))
  })
  await page.getByRole('button', { name: 'Abmelden' }).first().click()
  await sieht(page, /Noch nicht gesendet: 1/)
  await page.getByRole('button', { name: 'Abbrechen' }).click()
  velun.starten()
  await nochmalLaden(page)

  await falten(page, 'Name & Info')
  await page.getByLabel('Anzeigename').fill('Lea-Mar')
  await falten(page, 'Sprache')
  await page.getByRole('button', { name: 'Sprache: Deutsch' }).click()
  await page.getByRole('radio', { name: 'Русский' }).click()
  await expect.poll(() => velun.lager.zustand.mitglieder.lea?.konto.language).toBe('ru')
  await expect(page.locator('input[value="Lea-Mar"]')).toBeVisible()
  await expect(page.getByRole('button', { name: /: Русский$/ })).toBeVisible()
})
