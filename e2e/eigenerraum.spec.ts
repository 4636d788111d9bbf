import type { Page } from '@playwright/test'
import { TAG } from '../backend/bremsen'
import { LEER } from '../backend/experiences/leer'
import { expect, sieht, siehtNichtMehr, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).first()

async function menue(page: Page, wahl: string) {
  await knopf(page, 'Mehr').click()
  await page.getByRole('alertdialog').getByRole('button', { name: wahl, exact: true }).click()
}

async function senden(page: Page, text: string) {
  const feld = page.getByLabel('An alle im Raum …')
  await feld.fill(text)
  await feld.press('Enter')
}

test('a member opens a room, invites by its link, hands over rights and ends it; a guest writes to somebody there', async ({
  fenster,
  velun,
}) => {
  const lea = await fenster('lea', '/raeume')
  await knopf(lea, 'Raum eröffnen').click()
  await lea.getByLabel('Name', { exact: true }).fill('Velo am Feierabend')
  await lea.getByRole('radio', { name: 'Wandern', exact: true }).click()
  await lea.getByRole('checkbox', { name: /Regeln gelesen/ }).click()
  await knopf(lea, 'Eröffnen und einladen').click()
  // Somebody has opened such a room already; it is not what she means.
  await sieht(lea, 'Sonntagstouren im Oberland')
  await knopf(lea, 'Trotzdem neuen Raum eröffnen').click()
  await sieht(lea, 'Dein Raum ist offen.')
  const link = await lea.getByText(/\/raum\/einladung\//).textContent()
  await knopf(lea, 'Zum Raum').click()
  await senden(lea, 'Wer kommt mit?')

  const anna = await fenster('anna', new URL(link ?? '').pathname)
  await knopf(anna, 'Beitreten').click()
  await sieht(anna, 'Wer kommt mit?')
  await senden(anna, 'Ich!')
  await sieht(lea, 'Ich!')
  await anna.getByRole('tab', { name: 'Leute' }).click()
  await knopf(anna, 'Schreiben: Lea').click()
  await anna.getByLabel('Deine erste Nachricht (freiwillig)').fill('Fährst du auch am Montag?')
  await knopf(anna, 'Anfrage senden').click()
  await sieht(anna, 'Sobald Lea annimmt')
  await anna.getByRole('button', { name: 'Schliessen' }).last().click()
  expect(Object.values(velun.lager.zustand.chats.anfragen).at(-1)?.text).toBe('Fährst du auch am Montag?')

  await lea.getByRole('tab', { name: 'Leute' }).click()
  await sieht(lea, knopf(lea, 'Mehr: Anna'))
  await menue(lea, '📢 Kanal: nur Gastgeber schreiben')
  await anna.getByRole('tab', { name: 'Chat' }).click()
  await sieht(anna, /hier schreiben nur die Gastgeber/)
  await knopf(lea, 'Mehr: Anna').click()
  await knopf(lea, 'Zum Co-Gastgeber machen').click()
  await sieht(lea, 'Co-Gastgeber')
  await sieht(anna, anna.getByLabel('An alle im Raum …'))

  await knopf(lea, 'Mehr: Anna').click()
  await knopf(lea, 'Aus dem Raum entfernen').click()
  await siehtNichtMehr(anna, 'Wer kommt mit?')
})

test.describe('the end of a room', () => {
  // That it has come the record of a room need not say; without it the back end refuses what is written there.
  test.use({ zugaben: true })

  test('an archived room can still be read', async ({ velun, fenster }) => {
    velun.chat(['lea', 'anna'], { id: 'k_tour', art: 'gruppe', name: 'Töfftour', raum: 'toeff' })
    const lea = await fenster('lea', '/raum/k_tour')
    await menue(lea, 'Raum archivieren')
    await knopf(lea, 'Raum archivieren').click()
    await sieht(lea, 'Dieser Raum ist archiviert')
    await expect(lea.getByLabel('An alle im Raum …')).toBeHidden()
  })

  test('whoever plans something there is missed by others: before they go, and before they are sent away', async ({
    velun,
    fenster,
  }) => {
    const { chat, lager } = velun
    chat(['anna', 'lea'], { id: 'k_tour', art: 'gruppe', name: 'Töfftour', raum: 'toeff' })
    lager.zustand.experiences.erlebnisse.pass = {
      ...{ ...structuredClone(LEER), titel: 'Über den Klausen', raum: 'toeff', runde: 'k_tour' },
      ...{ gastgeber: 'lea', plaetze: 5, start: Date.now() + 3 * TAG, ende: Date.now() + 4 * TAG },
    }
    const [anna, lea] = [await fenster('anna', '/raum/k_tour'), await fenster('lea', '/raum/k_tour')]
    await anna.getByRole('tab', { name: 'Leute' }).click()
    await knopf(anna, 'Mehr: Lea').click()
    await knopf(anna, 'Aus dem Raum entfernen').click()
    await sieht(anna, 'Abgesagt wird dann, was Lea geplant hat: «Über den Klausen».')
    await knopf(anna, 'Abbrechen').click()
    await menue(lea, 'Raum verlassen')
    await sieht(lea, 'Abgesagt wird dann, was du geplant hast: «Über den Klausen».')
    await knopf(lea, 'Verlassen').click()
    await expect(lea).toHaveURL(/matches/)
    await expect(async () => {
      await anna.request.get(`${velun.backend}/dev`)
      expect(lager.zustand.experiences.erlebnisse.pass?.status).toBe('abgesagt')
    }).toPass()
  })
})
