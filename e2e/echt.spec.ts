import type { Page } from '@playwright/test'
import { expect, sieht, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first()

test('a selfie fails by its gesture, then passes, and the composer of a match opens', async ({
  fenster,
  velun,
}) => {
  const { verifikation } = velun.lager.zustand
  const page = await fenster('elif', '/chat/elif-lea')
  await knopf(page, 'Selfie machen').click()

  verifikation.naechster = 'geste'
  await knopf(page, 'Geste holen').click()
  await knopf(page, 'Selfie aufnehmen').click()
  await sieht(page, /war nicht deutlich zu sehen/)
  verifikation.naechster = 'gut'
  await knopf(page, 'Nochmals versuchen').click()
  await knopf(page, 'Selfie aufnehmen').click()
  await sieht(page, 'Verifiziert — Übereinstimmung 94 %.')

  await page.goBack()
  await page.getByPlaceholder('Schreib Lea').fill('Hoi Lea!')
  await page.keyboard.press('Enter')
  await expect.poll(() => velun.lager.zustand.chats.chats['elif-lea']?.nachrichten.length).toBe(1)
})

test('who only chats takes a picture and a selfie, and gets the tick', async ({ fenster, velun }) => {
  velun.mitglied('anna', { konto: { nur_chat: true, selfie_verifiziert: false } })
  const page = await fenster('anna', '/profil')
  await knopf(page, 'Foto hinzufügen').click()
  await knopf(page, 'Foto aufnehmen').click()
  await knopf(page, 'Geste holen').click()
  await knopf(page, 'Selfie aufnehmen').click()
  await sieht(page, '✓ verifiziert')
  expect(velun.mitglied('anna').konto.selfie_verifiziert).toBe(true)
})

test('whoever is verified goes on to another step, though the reply got lost', async ({ fenster }) => {
  const page = await fenster('elif', '/profil')
  const schritt = page.getByText(/^Schritt . von . · Foto-Verifikation/)
  await expect(schritt).toBeVisible()
  await page.route(/verifikation\/selfie$/, async (weg) => {
    await weg.fetch()
    await weg.abort()
  })
  await knopf(page, 'Weiter: Foto-Verifikation').click()
  await knopf(page, 'Geste holen').click()
  await knopf(page, 'Selfie aufnehmen').click()
  await sieht(page, '✓ verifiziert')
  await expect(schritt).toBeHidden()
})

test('a home, then Paris for a week; a late reply never covers a newer one', async ({ fenster, velun }) => {
  const page = await fenster('mia', '/profil')
  await knopf(page, 'Standort').click()
  const feld = page.getByLabel('Wohnort (Stadt)')
  // The first search takes so long that the second is over before it.
  let spaeter = () => {}
  await page.route(/orte\?q=th$/, async (route) => {
    await new Promise<void>((fertig) => {
      spaeter = fertig
    })
    await route.continue()
  })
  await feld.fill('th')
  await page.clock.runFor(400)
  await feld.fill('genf')
  await page.clock.runFor(400)
  await expect(page.getByText('Genf GE, Schweiz')).toBeVisible()
  spaeter()
  await page.clock.runFor(400)
  await page.getByText('Genf GE, Schweiz').click()
  await sieht(page, 'Standort gespeichert (gerundet).')
  expect(velun.lager.zustand.profile.mia?.standort).toMatchObject({ radius_km: 50, wo: { stadt: 'Genf' } })

  await knopf(page, 'Reisemodus').click()
  // Without a tap on what it finds.
  await page.getByLabel('Stadt', { exact: true }).fill('Paris')
  const tag = (in_: number) => new Date(Date.now() + in_ * 24 * 3600_000).toISOString().slice(0, 10)
  await page.getByLabel('Reise von').fill(tag(2))
  await page.getByLabel('Reise bis').fill(tag(9))
  await knopf(page, 'Reisemodus setzen').click()
  await sieht(page, `Paris → ${tag(9)}`)
  await sieht(page, 'Geplant')
})

test('own words stay while they can’t be saved, and are asked for before a suggestion takes their place', async ({
  fenster,
  velun,
}) => {
  const bio = () => velun.lager.zustand.profile.mia?.angaben.bio
  const page = await fenster('mia', '/profil')
  await knopf(page, 'Deine Bio').click()
  const feld = page.getByRole('textbox', { name: 'Deine Bio' })
  await feld.fill('Ich male Brunnen.')
  velun.stoppen()
  await knopf(page, 'Bio speichern').click()
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Keine Verbindung')
  velun.starten()
  await page.keyboard.press('Escape')
  await sieht(page, 'So bist du')
  await knopf(page, 'Deine Bio').click()
  await expect(feld).toHaveValue('Ich male Brunnen.')

  velun.lager.zustand.pimo.gehoert = 'Am liebsten nachts.'
  await knopf(page, 'Sprechen').click()
  await expect(knopf(page, 'Stopp')).toBeVisible()
  await page.clock.runFor(3000)
  // The recorder counts by the machine's time.
  await page.waitForTimeout(1500)
  await knopf(page, 'Stopp').click()
  await expect(feld).toHaveValue('Ich male Brunnen. Am liebsten nachts.')
  await feld.fill('Ich male Brunnen.')

  await knopf(page, '3 Vorschläge von PIMO').click()
  await knopf(page, /Tanzen.*Übernehmen/).click()
  await knopf(page, 'Abbrechen').click()
  await expect(feld).toHaveValue('Ich male Brunnen.')
  await knopf(page, /Tanzen.*Übernehmen/).click()
  await page.getByRole('button', { name: 'Übernehmen', exact: true }).last().click()
  await knopf(page, 'Bio speichern').click()
  await expect.poll(bio).toContain('Tanzen')
})

test('of three sentences one without its beginning is marked and not lost', async ({ fenster, velun }) => {
  const page = await fenster('mia', '/profil')
  await knopf(page, 'Drei Sätze über dich').click()
  const felder = page.getByPlaceholder('… deine Antwort')
  const speichern = page.getByRole('button', { name: 'Speichern', exact: true }).last()
  await felder.nth(2).fill('Rösti')
  await speichern.click()
  await sieht(page, /Wähle dazu einen Satzanfang/)
  await page.getByRole('checkbox', { name: 'Ohne dieses Essen geht nichts:' }).nth(2).click()
  await speichern.click()
  await sieht(page, '2/3')
  expect(velun.lager.zustand.profile.mia?.angaben.prompts?.[1]).toEqual({ k: 'essen', t: 'Rösti' })
})
