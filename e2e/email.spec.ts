import type { Page } from '@playwright/test'
import { mitEmail } from '../backend/auth/adresse'
import { mitGoogle, zusagen } from './beitreten'
import type { Velun } from './starten'
import { expect, gesendet, sieht, test } from './velun'

const EVAS = 'eva@velun.example'
const NEUES = ' Käse & Brot '

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

async function geburtstag(page: Page, jahr: string) {
  await page.getByLabel('Tag').fill('1')
  await page.getByLabel('Monat').fill('2')
  await page.getByLabel('Jahr').fill(jahr)
  await knopf(page, 'Weiter').click()
}

const linkAusMail = ({ lager }: Velun) =>
  lager.zustand.auth.ausgang[0]?.text.match(/\/passwort-neu\S+/)?.[0] ?? ''

test("a promoter's link leads to the form by e-mail; its code and a birth date make a member", async ({
  page,
  velun,
}) => {
  velun.mitglied('lea')
  velun.lager.zustand.promoter.codes.p.LEAPRO = 'lea'
  // It closes the phone road alone.
  velun.lager.zustand.anmeldung.fuer = 'niemand'
  await page.goto('/p/leapro?k=flyer')
  await page.getByLabel('Vorname').fill('Eva')
  await page.getByLabel('Nachname').fill('Muster')
  const adresse = page.getByLabel('E-Mail', { exact: true })
  await adresse.fill('evaa@velun.example')
  await page.getByLabel('Handynummer').fill('079 123 45 67')
  await expect(page.getByText('Eingeladen von Lea')).toBeVisible()
  await zusagen(page)
  // To mend the address: the rest is as it was, who invited her too.
  await expect(page.getByText('an evaa@velun.example geschickt')).toBeVisible()
  await knopf(page, 'Zurück').click()
  await adresse.fill(EVAS)
  await knopf(page, 'Konto anlegen').click()
  await page.getByLabel('6-stelliger Code').fill(await gesendet(velun, EVAS))

  await expect(page.getByText('✓ Geschafft: E-Mail bestätigen.')).toBeVisible()
  await geburtstag(page, String(new Date().getFullYear() - 17))
  await knopf(page, 'Nein, ich habe mich vertippt').click()
  await geburtstag(page, '2000')
  await expect(page).not.toHaveURL(/geburtsdatum|code/)
  expect(mitEmail(velun.lager.zustand, EVAS)).toMatchObject({
    geburtsdatum: '2000-02-01',
    einlader: { mitglied: 'lea', art: 'p', kanal: 'flyer' },
  })
})

test('who has forgotten the password sets a new one, which signs out every other window', async ({
  page,
  velun,
  fenster,
}) => {
  velun.mitglied('lea').konto.email = 'lea@velun.example'
  const woanders = await fenster('lea', '/matches')
  await expect(woanders.getByRole('heading', { name: 'Chats' })).toBeVisible()

  await page.goto('/login')
  await page.getByLabel('E-Mail', { exact: true }).fill('lea@velun.example')
  await page.getByText('Mit Passwort anmelden').click()
  await page.getByText('Passwort vergessen?').click()
  await knopf(page, 'Link per E-Mail senden').click()
  await expect(page.getByText('ist der Link unterwegs')).toBeVisible()
  await page.goto(linkAusMail(velun))
  await page.getByLabel('Neues Passwort').fill(NEUES)
  await page.getByLabel('Nochmals', { exact: true }).fill(NEUES)
  await knopf(page, 'Passwort speichern').click()
  await expect(page).toHaveURL(/entdecken/)
  await sieht(woanders, woanders.getByLabel('Handynummer'))

  await woanders.getByText('Mit E-Mail anmelden').click()
  await woanders.getByLabel('E-Mail', { exact: true }).fill('lea@velun.example')
  await woanders.getByText('Mit Passwort anmelden').click()
  await woanders.getByLabel('Passwort', { exact: true }).fill(NEUES)
  await knopf(woanders, 'Anmelden').click()
  await expect(woanders).toHaveURL(/matches|pimo/)
})

test.describe('with what this back end adds', () => {
  // That an account was there before, and the word by which a browser proves that Google's answer is to its own question.
  test.use({ zugaben: true })

  test('who has an account and fills in the sign-up all the same is back in it, and hears so', async ({
    page,
    velun,
  }) => {
    velun.mitglied('lea').konto.email = 'lea@velun.example'
    await page.goto('/register')
    await page.getByLabel('Vorname').fill('Lea')
    await page.getByLabel('Nachname').fill('Muster')
    await page.getByLabel('E-Mail', { exact: true }).fill('lea@velun.example')
    await page.getByLabel('Handynummer').fill('079 123 45 67')
    await knopf(page, 'Niemand / weiss nicht').click()
    await zusagen(page)
    await page.getByLabel('6-stelliger Code').fill(await gesendet(velun, 'lea@velun.example'))
    await expect(page.getByText('Willkommen zurück!')).toBeVisible()
    await knopf(page, 'OK').click()
    await expect(page).toHaveURL(/entdecken|matches|pimo/)
  })

  test('Google brings a new person to a short form, and knows them the next time', async ({
    page,
    velun,
  }) => {
    await page.goto('/')
    await mitGoogle(page, EVAS)
    await expect(page.getByLabel('Nachname')).toHaveValue('Muster')
    // What makes the account is in no address: after a reload the buttons begin anew.
    await expect(page).toHaveURL(/\/sozial$/)
    await page.reload()
    await mitGoogle(page, EVAS)
    await page.getByRole('button', { name: 'Niemand / weiss nicht' }).click()
    await zusagen(page)
    await expect(page.getByText('Wann bist du geboren?')).toBeVisible()
    await knopf(page, 'Abmelden').click()

    await mitGoogle(page, EVAS)
    await expect(page.getByText('Wann bist du geboren?')).toBeVisible()
    expect(
      Object.values(velun.lager.zustand.mitglieder).filter(({ konto }) => konto.email === EVAS),
    ).toHaveLength(1)
  })
})
