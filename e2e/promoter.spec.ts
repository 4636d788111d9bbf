import type { Page } from '@playwright/test'
import { foto } from './foto'
import { expect, falten, sieht, spaeter, test, verdecken } from './velun'

test('a member applies, is approved, shares the link, and pauses', async ({ velun, fenster }) => {
  velun.mitglied('anna')
  const anna = await fenster('anna', '/promoter')
  const knopf = (name: string | RegExp) => anna.getByRole('button', { name }).first()
  const aufDerWebsite = async (tipp: string) => {
    const neu = anna.context().waitForEvent('page')
    await knopf(tipp).click()
    return neu
  }

  const antrag = await aufDerWebsite('Promoter werden')
  // What is for promoters alone is not offered yet.
  await expect(knopf('Kalender öffnen')).toBeHidden()
  for (const haken of await antrag.getByRole('checkbox').all()) await haken.check()
  await antrag.getByRole('button', { name: 'Antrag einreichen' }).click()
  await expect(antrag.getByText('Dein Antrag ist eingereicht')).toBeVisible()
  await antrag.goto(`${velun.backend}/dev`)
  await antrag.getByRole('button', { name: 'Annehmen' }).click()

  await spaeter(anna, 61_000)
  await sieht(anna, 'Promoter · aktiv')
  await anna.getByRole('radio', { name: 'Promoter-Bereich' }).click()
  await sieht(anna, 'Dein persönlicher Link')
  const link =
    (await anna
      .getByText(/\/p\/[A-Z0-9]+$/)
      .first()
      .textContent()) ?? ''

  const neu = await anna.context().browser()?.newPage()
  await neu?.goto(link)
  await expect(neu?.getByText('Anna').first() ?? anna.getByText('–')).toBeVisible()
  await neu?.close()

  await knopf(/^Du bist: Kunde und Promoter/).click()
  await knopf(/Promoter pausieren oder beenden/).click()
  await anna.getByRole('button', { name: 'Promoter pausieren', exact: true }).click()
  await expect(anna.getByRole('tab', { name: 'Promoter' })).toBeHidden()
})

test('who only recommends the app shows their face on the website, and then becomes a customer', async ({
  velun,
  fenster,
}) => {
  velun.promoter('paul', { konto: { nur_promoter: true, selfie_verifiziert: false } })
  const paul = await fenster('paul', '/matches')
  await sieht(paul, 'Du bist als Promoter dabei')
  const website = paul.context().waitForEvent('page')
  await paul.getByRole('button', { name: 'Jetzt verifizieren' }).click()
  const start = await website
  await start.locator('input[type=file]').setInputFiles(await foto('teal'))
  await start.getByRole('button', { name: 'Foto hochladen' }).click()
  await start.getByRole('button', { name: 'Selfie machen' }).click()
  await start.locator('input[type=file]').setInputFiles(await foto('teal'))
  await start.getByRole('button', { name: 'Selfie senden' }).click()
  await expect(start.getByText('Deine Echtheit ist bestätigt.')).toBeVisible()
  await start.close()

  await paul.getByRole('button', { name: /^Du bist: Promoter/ }).click()
  await paul.getByRole('button', { name: 'Auch Kunde sein' }).click()
  await paul.getByRole('radio', { name: 'Mann' }).click()
  await paul.getByRole('button', { name: 'Ja, Kunde werden' }).click()
  await expect(paul).toHaveURL(/pimo/)
  expect(velun.lager.zustand.mitglieder.paul?.konto.nur_promoter).toBe(false)
})

test('a promoter wins a business, whose owner then changes over to it from the app', async ({
  velun,
  fenster,
}) => {
  velun.promoter('beat')
  velun.mitglied('rosa')
  const [beat, rosa] = [await fenster('beat', '/partner-gewinnen'), await fenster('rosa', '/konto')]
  await sieht(beat, '0 Betriebe · 0 aktiv · 0 warten auf Bestätigung')
  const website = async (page: Page, name: string) => {
    const neu = page.context().waitForEvent('page')
    await page.getByRole('button', { name }).last().click()
    return neu
  }
  const melden = await website(beat, 'Betrieb melden')
  await melden.getByLabel('Name des Betriebs').fill('Velowerkstatt Inn')
  await melden.getByLabel('Was für ein Betrieb').selectOption('dienstleistung')
  await melden.getByLabel('Ort', { exact: true }).fill('Scuol')
  await melden.getByLabel('E-Mail-Adresse des Betriebs').fill('info@velo.example')
  await melden.getByLabel(/hat Ja gesagt/).check()
  await melden.getByRole('button', { name: 'Betrieb melden' }).click()
  await expect(melden.getByText(/bekommt eine Mail/)).toBeVisible()

  const [mail] = velun.lager.zustand.auth.ausgang
  await melden.goto(velun.backend + /\/betriebsportal\S+/.exec(mail?.text ?? '')?.[0])
  await melden.getByLabel('Neues Passwort').fill('Zwei Räder am Inn')
  await melden.getByRole('button', { name: 'Speichern' }).click()
  await melden.goto(`${velun.backend}/dev`)
  await melden.getByRole('button', { name: 'Aufnehmen' }).click()
  await verdecken(beat, true)
  await verdecken(beat, false)
  await sieht(beat, '1 Betriebe · 1 aktiv · 0 warten auf Bestätigung')
  await beat.getByRole('checkbox', { name: 'Dienstleistung' }).click()
  await sieht(beat, beat.getByLabel(/^Velowerkstatt Inn/))

  await falten(rosa, 'Mein Betrieb')
  await rosa.getByRole('button', { name: /Hier verbinden/ }).click()
  await rosa.getByLabel('E-Mail deines').fill('info@velo.example ')
  for (const passwort of ['Drei Räder', 'Zwei Räder am Inn']) {
    await rosa.getByLabel('Passwort deines').fill(passwort)
    await rosa.getByRole('button', { name: 'Betrieb verbinden' }).click()
    await sieht(rosa, passwort === 'Drei Räder' ? 'E-Mail oder Passwort stimmt nicht.' : /^Verbunden —/)
  }
  const portal = await website(rosa, 'Zu meinem Betrieb wechseln')
  await portal.getByRole('link', { name: 'Velowerkstatt Inn' }).click()
  await expect(portal.getByRole('heading', { name: 'Anfragen' })).toBeVisible()
  await rosa.getByRole('button', { name: 'Verbindung trennen' }).click()
  await rosa.getByRole('button', { name: 'Ja, trennen' }).click()
  await sieht(rosa, 'Getrennt.')
  await portal.reload()
  await expect(portal.getByText('Noch kein Passwort, oder vergessen?')).toBeVisible()
})
