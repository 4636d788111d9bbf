import type { Page } from '@playwright/test'
import { mitNummer } from '../backend/auth/nummer/mitNummer'
import { nachrichtAnnehmen } from '../backend/auth/whatsapp/auftraege'
import type { Velun } from './starten'
import { expect, gesendet, sieht, spaeter, test } from './velun'

const NEU = '+41792223344'

const knopf = (page: Page, name: string) => page.getByRole('button', { name })

async function nummerBestaetigen(page: Page, velun: Velun) {
  await page.getByLabel('Handynummer').fill(NEU)
  await knopf(page, 'Code senden').click()
  await page.getByLabel('6-stelliger Code').fill(await gesendet(velun, NEU))
}

async function beitreten(page: Page) {
  await knopf(page, 'Nein, ich bin neu').click()
  await page.getByLabel('Dein Vorname').fill('Anna')
  await page.getByText('Ich bin 18 oder älter').click()
  await knopf(page, "Los geht's").click()
  await expect(page).toHaveURL(/matches/)
}

test("a friend's link makes a member who keeps the friend as inviter", async ({ page, velun }) => {
  await page.goto('/f/LEA24?k=wa')
  await nummerBestaetigen(page, velun)
  await beitreten(page)
  expect(mitNummer(velun.lager.zustand, NEU)?.einlader).toMatchObject({ mitglied: 'lea', kanal: 'wa' })

  await knopf(page, 'Nein, alle Funktionen').click()
  await knopf(page, 'Später entscheiden').click()
  await knopf(page, 'Lea hat dich eingeladen').click()
  await page.getByPlaceholder('Schreib Lea …').fill('Hoi Lea, ich bin da!')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('article')).toContainText('ich bin da')
  await knopf(page, 'Zurück').click()
  await expect(knopf(page, 'Lea, ')).toBeVisible()
  await expect(knopf(page, 'Lea hat dich eingeladen')).toBeHidden()
})

test('while only the invited may join, naming a friend opens the door', async ({ page, velun }) => {
  velun.lager.zustand.anmeldung.fuer = 'eingeladene'
  await page.goto('/')
  await page.getByLabel('Wer hat dich eingeladen?').fill('lea24')
  await nummerBestaetigen(page, velun)
  await beitreten(page)
  expect(mitNummer(velun.lager.zustand, NEU)?.einlader).toMatchObject({ mitglied: 'lea', kanal: 'suche' })
})

test('who has an account by e-mail finds back into it, and the number comes along', async ({
  page,
  velun,
}) => {
  velun.mitglied('noah').nummer = ''
  await page.goto('/')
  await nummerBestaetigen(page, velun)
  await knopf(page, 'Ja, mit meiner E-Mail anmelden').click()
  await page.getByLabel('Deine E-Mail-Adresse').fill('noah@velun.example')
  await knopf(page, 'Anmeldecode senden').click()
  const code = await gesendet(velun, 'noah@velun.example')
  // What proves the number must not stand in an address, which a browser keeps and anybody can write.
  await expect(page).toHaveURL(/\/code\?email=noah%40velun\.example&login=1$/)
  await page
    .getByLabel('6-stelliger Code')
    .last()
    .fill(`Dein Code: ${code.slice(0, 3)} ${code.slice(3)}.`)
  await expect(page).toHaveURL(/matches/)
  expect(mitNummer(velun.lager.zustand, NEU)?.id).toBe('noah')
})

test('a WhatsApp message signs in, unless the person has left the wait for it', async ({ page, velun }) => {
  const { anmeldung } = velun.lager.zustand
  anmeldung.whatsapp = true
  await page.context().route(/wa\.me/, (weg) => weg.fulfill({ body: 'WhatsApp' }))
  const senden = () => {
    for (const { text } of Object.values(anmeldung.auftraege))
      nachrichtAnnehmen(velun.lager.zustand, NEU, text)
  }
  await page.goto('/')
  await page.getByLabel('Handynummer').fill(NEU)

  let antworten: () => void = () => undefined
  await page.route(/auftrag\/stand/, async (weg) => {
    await new Promise<void>((fertig) => (antworten = fertig))
    await weg.continue().catch(() => undefined)
  })
  await knopf(page, 'Per WhatsApp bestätigen').click()
  const frage = page.waitForRequest(/auftrag\/stand/)
  await expect(page.getByText('Wartet auf deine WhatsApp-Nachricht')).toBeVisible()
  senden()
  await spaeter(page)
  await frage
  await knopf(page, 'Nummer ändern').click()
  const antwort = page.waitForResponse(/auftrag\/stand/)
  antworten()
  await antwort
  await expect(page.getByLabel('Handynummer')).toHaveValue(NEU)

  await page.unroute(/auftrag\/stand/)
  await knopf(page, 'Per WhatsApp bestätigen').click()
  await expect(page.getByText('Wartet auf deine WhatsApp-Nachricht')).toBeVisible()
  senden()
  await sieht(page, knopf(page, 'Nein, ich bin neu'))
})
