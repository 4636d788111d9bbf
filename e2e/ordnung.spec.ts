import type { Page } from '@playwright/test'
import { senden } from '../backend/chats/nachricht'
import { finden } from '../backend/finden'
import { expect, gesendet, halten, sieht, siehtNichtMehr, spaeter, test, verdecken } from './velun'

const NUMMER = '+41791234567'

const zeile = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name},`) })

/** Holds a row until its sheet comes, and chooses from it. */
async function ordnen(page: Page, name: string, was: string): Promise<void> {
  const eintrag = page.getByRole('menuitem', { name: was })
  await halten(page, zeile(page, name), eintrag)
  await eintrag.click()
}

test('the archive keeps a chat until somebody writes, or for good; a list of the own narrows the inbox', async ({
  velun,
  fenster,
}) => {
  velun.gespraech(['ben', 'anna'], 'Kommst du mit?')
  velun.gespraech(['carla', 'anna'], 'Bis morgen')
  const page = await fenster('anna')
  const schreiben = async (text: string) => {
    const { zustand } = velun.lager
    senden(zustand, finden(zustand.chats.chats, 'ben-anna'), 'ben', { text })
    await spaeter(page)
  }
  await ordnen(page, 'Ben', 'Archivieren')
  await expect(zeile(page, 'Ben')).toBeHidden()
  await schreiben('Hallo?')
  await expect(zeile(page, 'Ben')).toBeVisible()

  await ordnen(page, 'Ben', 'Archivieren')
  await page.getByRole('button', { name: 'Archiviert, 1 ungelesen' }).click()
  await page.getByRole('switch', { name: 'Chats archiviert lassen' }).click()
  await sieht(page, 'Diese Chats bleiben archiviert, auch wenn neue Nachrichten kommen.')
  await page.getByRole('button', { name: 'Zurück: Archiviert' }).click()
  await schreiben('Bist du da?')
  await expect(zeile(page, 'Ben')).toBeHidden()

  await page.getByRole('button', { name: 'Liste' }).click()
  await page.getByLabel(/Name der Liste/).fill('Familie')
  await page.getByRole('button', { name: 'Liste anlegen' }).click()
  await expect(page.getByRole('radio', { name: 'Familie' })).toBeChecked()
  await expect(zeile(page, 'Carla')).toBeHidden()
  await page.getByRole('radio', { name: /^Alle/ }).click()
  await ordnen(page, 'Carla', 'In Liste: Familie')
  await page.getByRole('radio', { name: 'Familie · 1' }).click()
  await expect(zeile(page, 'Carla')).toBeVisible()
})

test.describe('in a browser', () => {
  // It knows no finger: that a code opens the lock instead is an addition.
  test.use({ zugaben: true })

  test('a locked chat shows nowhere, and asks for the lock whichever way one comes to it', async ({
    velun,
    fenster,
  }) => {
    velun.mitglied('anna').nummer = NUMMER
    velun.gespraech(['ben', 'anna'], 'Das bleibt unter uns.')
    velun.gespraech(['carla', 'anna'], 'Bis morgen')
    const [page, anderes] = [await fenster('anna'), await fenster('anna')]
    const oeffnen = async (seite: Page) => {
      await seite.getByLabel('6-stelliger Code').fill(await gesendet(velun, NUMMER))
      await seite.getByLabel('6-stelliger Code').press('Enter')
    }
    await expect(zeile(anderes, 'Ben')).toBeVisible()

    // Who can't open the lock locks nothing away.
    await ordnen(page, 'Ben', 'Chat sperren')
    await expect(page.getByLabel('6-stelliger Code')).toBeVisible()
    await page
      .getByTestId('hintergrund')
      .last()
      .click({ position: { x: 5, y: 5 } })
    await expect(zeile(page, 'Ben')).toBeVisible()
    await ordnen(page, 'Ben', 'Chat sperren')
    await oeffnen(page)
    await expect(zeile(page, 'Ben')).toBeHidden()
    await siehtNichtMehr(anderes, zeile(anderes, 'Ben'))
    await page.getByLabel('Suchen').fill('unter uns')
    await expect(page.getByText('Nichts gefunden.')).toBeVisible()
    await page.getByLabel('Suchen').fill('')

    await anderes.goto('/chat/ben-anna')
    await expect(anderes.getByRole('heading', { name: 'Dieser Chat ist gesperrt' })).toBeVisible()
    await expect(anderes.getByText('Ben').filter({ visible: true })).toHaveCount(0)
    await anderes.getByRole('button', { name: 'Öffnen' }).click()
    await oeffnen(anderes)
    await expect(anderes.getByText('Das bleibt unter uns.')).toBeVisible()

    await page.getByRole('button', { name: 'Gesperrte Chats, 1' }).click()
    await oeffnen(page)
    await zeile(page, 'Ben').click()
    await expect(page.getByLabel('Schreib Ben …')).toBeVisible()
    await weglegen(page)
    await expect(page.getByLabel('Schreib Ben …')).toBeHidden()
    await page.goBack()
    await expect(zeile(page, 'Carla')).toBeVisible()
    await expect(zeile(page, 'Ben')).toBeHidden()

    await page.getByRole('button', { name: 'Gesperrte Chats, 1' }).click()
    await oeffnen(page)
    await ordnen(page, 'Ben', 'Chat entsperren')
    await expect(page.getByRole('button', { name: /Gesperrte Chats/ })).toBeHidden()
    await expect(zeile(page, 'Ben')).toBeVisible()
  })
})

/** The app is out of sight for a moment. */
async function weglegen(page: Page) {
  await verdecken(page, true)
  await verdecken(page, false)
}
