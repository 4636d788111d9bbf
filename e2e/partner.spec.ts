import type { Page, Route } from '@playwright/test'
import type { Velun } from './starten'
import { expect, sieht, spaeter, test } from './velun'

const knopf = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** A café in Bern with one seat at a time. */
function cafe({ lager }: Velun) {
  const { lindenhof } = lager.zustand.partner.betriebe
  if (!lindenhof) throw new Error('The demo café is missing.')
  lindenhof.leistungen = [{ id: 'tisch', titel: 'Tisch', plaetze: 1, minuten: 120 }]
  return lindenhof
}

const inDreiWochen = () => new Date(Date.now() + 21 * 24 * 3600_000).toISOString().slice(0, 10)

async function buchen(page: Page) {
  await page
    .getByRole('radio', { name: /1 Platz frei/ })
    .first()
    .click()
  await knopf(page, 'Buchen').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Buchen' }).click()
}

test('one of two gets the last place, hears from the business, and gives it back', async ({
  velun,
  zuZweit,
  page,
}) => {
  cafe(velun)
  const [anna, ben] = await zuZweit('anna', 'ben', '/betrieb/lindenhof')
  await expect(ben.getByText('Termin buchen')).toBeVisible()
  await buchen(anna)
  await expect(anna.getByRole('dialog').getByText(/^Gebucht/)).toBeVisible()
  await buchen(ben)
  await expect(ben.getByText('Inzwischen sind alle Plätze vergeben.')).toBeVisible()
  await expect(ben.getByRole('radio', { name: /Alle Plätze vergeben/ })).toBeDisabled()

  await page.goto(`${velun.backend}/dev/betriebe/lindenhof`)
  const annas = page.locator('form', { hasText: 'Anna' })
  await annas.getByPlaceholder(/^Antwort/).fill('Bis bald!')
  await annas.getByRole('button', { name: 'Bestätigen' }).click()
  await expect(annas.getByText('bestätigt')).toBeVisible()
  await anna.getByRole('dialog').getByRole('button', { name: 'Meine Buchungen & Anfragen' }).click()
  await sieht(anna, '💬 Bis bald!')
  await knopf(anna, 'Stornieren').click()
  await anna.getByRole('alertdialog').getByRole('button', { name: 'Stornieren' }).click()
  await expect(anna.getByText('Storniert — der Betrieb weiss Bescheid.')).toBeVisible()
  await ben.reload()
  await expect(ben.getByRole('radio', { name: /Alle Plätze vergeben/ })).toHaveCount(0)

  // What no clock shows stays in the form.
  await knopf(ben, 'Gruppe anfragen').click()
  await ben.getByPlaceholder(/^Zeit/).fill('25:99')
  await knopf(ben, 'Anfrage senden').click()
  await expect(ben.getByText(/^Diese Uhrzeit gibt es nicht/)).toBeVisible()
  await ben
    .getByRole('radio', { name: /\d/ })
    .filter({ hasText: /^\w\w\., / })
    .last()
    .click()
  await ben.getByPlaceholder(/^Zeit/).fill('7:30')
  // It arrives, but its reply does not: sent again it is the same one, whether the back end knows that or not.
  const ohneAntwort = async (ruf: Route) => {
    await ruf.fetch()
    await ruf.abort()
  }
  await ben.route('**/partner/lindenhof/anfrage', ohneAntwort, { times: 1 })
  await knopf(ben, 'Anfrage senden').click()
  await expect(ben.getByText(/^Keine Verbindung/).first()).toBeVisible()
  await knopf(ben, 'Anfrage senden').click()
  await expect(ben.getByText(/^Gesendet!/)).toBeVisible()
  await expect(ben.getByText(/07:30 · 2 Personen/)).toBeVisible()

  await page.reload()
  const bens = page.locator('form', { hasText: '07:30' })
  await bens.locator('[name=datum]').fill(inDreiWochen())
  await bens.getByRole('button', { name: 'Vorschlagen' }).click()
  await expect(bens.getByText(/vorgeschlagen/)).toBeVisible()
  await ben.reload()
  await knopf(ben, 'Vorschlag annehmen').click()
  await expect(ben.getByText('angenommen', { exact: true })).toBeVisible()
})

test('who is there checks in by the link, and the voucher runs out before their eyes', async ({
  velun,
  fenster,
}) => {
  const { token } = cafe(velun)
  const anna = await fenster('anna', '/checkin')
  await anna.context().grantPermissions(['geolocation', 'camera'])
  await anna.getByLabel('Link vom QR').fill('https://velun.example/checkin/kurz')
  await knopf(anna, 'Weiter').click()
  await expect(anna.getByText('Das ist kein VELUN-Check-in-QR.')).toBeVisible()

  await anna.context().setGeolocation({ latitude: 47.38, longitude: 8.54 })
  await anna.getByLabel('Link vom QR').fill(`https://velun.example/checkin/${token}`)
  await knopf(anna, 'Weiter').click()
  await knopf(anna, 'Jetzt einchecken').click()
  await expect(anna.getByText(/^Du scheinst gerade woanders zu sein/)).toBeVisible()
  await anna.context().setGeolocation({ latitude: 46.95, longitude: 7.44 })
  await knopf(anna, 'Jetzt einchecken').click()
  await expect(anna.getByText('Zum Kaffee ein Guetzli')).toBeVisible()
  await expect(anna.getByText(/woanders/)).toBeHidden()

  await anna.getByRole('radio', { name: '4 ★' }).click()
  await knopf(anna, "Wie war's? Bewerten").click()
  await expect(anna.getByText('Danke für deine Bewertung!')).toBeVisible()

  await knopf(anna, 'Meine Gutscheine').click()
  await sieht(anna, 'Zum Kaffee ein Guetzli')
  // The phone's own camera opens the code's link, which is done with once it has led in.
  await anna.goto(`/checkin?token=${token}`)
  await knopf(anna, 'Jetzt einchecken').click()
  await sieht(anna, 'Du bist heute schon hier eingecheckt.')
  await expect(anna).toHaveURL(/\/checkin$/)
  await expect(anna.getByText(/^gültig bis/)).toBeVisible()
  await spaeter(anna, 2 * 3600_000)
  await expect(anna.getByText('Abgelaufen')).toBeVisible()
})

test('among a thousand businesses the map leads to the one café of its kind', async ({ velun, fenster }) => {
  const { betriebe } = velun.lager.zustand.partner
  const laden = JSON.stringify(betriebe.spielkiste)
  for (const id of Object.keys(betriebe)) if (id !== 'lindenhof') delete betriebe[id]
  for (let i = 0; i < 999; i++) {
    const punkt = [46 + (i % 37) / 25, 6.5 + (i % 83) / 25]
    betriebe[`laden_${i}`] = { ...JSON.parse(laden), name: `Laden ${i}`, punkt }
  }
  const anna = await fenster('anna', '/karte')
  await anna.getByRole('checkbox', { name: 'Partner', exact: true }).click()
  await sieht(anna, anna.getByRole('button', { name: /^\d+ Partner$/ }).first())
  await anna.getByRole('checkbox', { name: /Essen & Trinken/ }).click()
  const nadel = anna.getByRole('button', { name: 'Café Lindenhof · Essen & Trinken' })
  await sieht(anna, nadel)
  await expect(anna.getByRole('button', { name: /^\d+ Partner$/ })).toHaveCount(0)
  await nadel.click()
  await knopf(anna, 'Partner-Karte öffnen').click()
  await expect(anna.getByText('Termin buchen')).toBeVisible()
})
