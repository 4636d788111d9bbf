import type { Page } from '@playwright/test'
import { expect, falten, netz, sieht, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

/** Writes to Pimo. */
async function sagen(page: Page, text: string) {
  await page.getByRole('textbox').fill(text)
  await knopf(page, 'Senden').click()
}

test('a new member tells Pimo about themselves; only what they confirm fills the profile', async ({
  fenster,
  velun,
}) => {
  velun.mitglied('anna', { konto: { geburt_offen: true } })
  delete velun.lager.zustand.profile.anna?.einwilligungen.ki
  const angaben = () => velun.lager.zustand.profile.anna?.angaben
  const page = await fenster('anna')

  await expect(page.getByText('Schritt 1 von 5 · Dein Geburtsdatum')).toBeVisible()
  await page.getByLabel('Tag').fill('1')
  await page.getByLabel('Monat').fill('2')
  await page.getByLabel('Jahr').fill('2000')
  await knopf(page, 'Weiter').click()
  await expect(page.getByText('Ich bin einverstanden, dass PIMO (KI)')).toBeVisible()
  const stimme = page.waitForRequest(/pimo\/sprechen/)
  await knopf(page, "Los geht's").click()
  await stimme

  await sagen(page, 'Ich koche gern und bin oft in den Bergen')
  await expect(page.getByText('Interessen: Wandern, Kochen')).toBeVisible()
  expect(angaben()?.interests).toBeUndefined()
  await knopf(page, 'Stimmt').click()
  await expect.poll(() => angaben()?.interests).toEqual(['wandern', 'kochen'])

  // What did not arrive stands in the field again.
  await netz(page, 'weg')
  await sagen(page, 'Ich brauche eher Ruhe')
  await expect(page.getByRole('alert')).toContainText('Keine Verbindung')
  await expect(page.getByRole('textbox')).toHaveValue('Ich brauche eher Ruhe')
  await netz(page, 'gut')
  await knopf(page, 'Senden').click()
  await expect(page.getByText('3 Fragen')).toBeVisible()
  await page.reload()
  await knopf(page, 'Eher spontan').click()
  await expect(page.getByText('4 Fragen')).toBeVisible()

  await knopf(page, 'Gespräch beenden').click()
  await expect(page.getByText('Hallo Anna')).toBeVisible()
  await knopf(page, 'Das Gespräch mit mir').click()
  await knopf(page, "Los geht's").click()
  await expect(page.getByText('4 Fragen').last()).toBeVisible()

  for (let frage = 5; frage <= 10; frage++) {
    await knopf(page, 'Überspringen').click()
    await expect(page.getByText(`${frage} Fragen`).last()).toBeVisible()
  }
  await knopf(page, 'Überspringen').click()
  // The main button leads on; what was understood waits with Pimo.
  await expect(page.getByText('wartet bei PIMO auf dich')).toBeVisible()
  await knopf(page, 'Weiter: die Grundlagen').click()
  await expect(page.getByText('Frage 1 von 10')).toBeVisible()
  await knopf(page, 'Später').click()
  expect(angaben()?.personality).toBeUndefined()
  await knopf(page, 'Stimmt').last().click()
  await knopf(page, 'Stimmt').last().click()
  await expect(page.getByText('Gespräch abgeschlossen').last()).toBeVisible()
  expect(angaben()?.personality).toMatchObject({ introvertiert_extrovertiert: 2, spontan_planend: 2 })
  await expect(knopf(page, 'Das Gespräch mit mir, erledigt')).toBeVisible()
})

test('the questionnaire goes on where it was left, and is done for good', async ({ fenster, velun }) => {
  const page = await fenster('anna', '/einrichten')
  await knopf(page, 'Überspringen').click()
  await expect(page.getByText('Frage 2 von 10')).toBeVisible()
  await page.getByRole('checkbox', { name: 'Deutsch', exact: true }).click()
  await knopf(page, 'Weiter').click()
  await expect(page.getByText('Frage 3 von 10')).toBeVisible()
  await knopf(page, 'Später').click()
  await expect(page.getByText('Hallo Anna')).toBeVisible()

  await page.reload()
  await knopf(page, 'Die Grundlagen').last().click()
  for (let frage = 3; frage <= 10; frage++) {
    await expect(page.getByText(`Frage ${frage} von 10`)).toBeVisible()
    await knopf(page, 'Überspringen').click()
  }
  await expect(knopf(page, 'Die Grundlagen, erledigt')).toBeVisible()
  expect(velun.lager.zustand.profile.anna?.angaben).toMatchObject({ languages: ['de'], onboarding_step: 18 })
})

test('Pimo answers in its thread, and what was learned can be deleted', async ({ fenster, velun }) => {
  const page = await fenster('anna', '/pimo-nachrichten')
  await sagen(page, 'Wo ändere ich mein Passwort?')
  await expect(page.getByText('Unter «Mein Konto» findest du')).toBeVisible()
  velun.lager.zustand.pimo.gelerntes.anna = {
    darf: true,
    gewichte: { sport: 2 },
    signale: 2,
    notizen: [{ id: 'n', text: 'Schwimmt auch im Winter.' }],
  }
  await knopf(page, 'Zum Konto').click()
  await falten(page, 'PIMO lernt dich kennen')
  await sieht(page, '1 Gewichte · 2 Beobachtungen · 1 Notizen')
  await knopf(page, 'Gelerntes löschen').click()
  await page.getByRole('alertdialog').getByRole('button', { name: 'Gelerntes löschen' }).click()
  await sieht(page, 'Alles Gelernte ist gelöscht.')
  expect(velun.lager.zustand.pimo.gelerntes.anna).toMatchObject({ darf: true, notizen: [] })
})
