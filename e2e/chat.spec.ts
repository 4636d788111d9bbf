import type { Page } from '@playwright/test'
import { fenster, expect as sofort, test } from './velun'

/** The other side's news comes with its next poll. */
const expect = sofort.configure({ timeout: 12_000 })

const [LEA, NOAH, SAMUEL] = ['+41791111101', '+41791111102', '+41791111110']

const feld = (page: Page) => page.getByLabel(/^Schreib /)

test('two members talk, and nothing typed is lost while the back end is away', async ({ browser, velun }) => {
  const lea = await fenster(browser, velun, LEA, '/chat/lea-noah?name=Noah')
  const noah = await fenster(browser, velun, NOAH, '/chat/lea-noah?name=Lea')

  await feld(noah).pressSequentially('Am Samstag?')
  await expect(lea.getByText('tippt …')).toBeVisible()
  await noah.keyboard.press('Enter')
  await expect(lea.getByText('Am Samstag?')).toBeVisible()
  await expect(noah.getByLabel('gelesen').last()).toBeVisible()

  await velun.stoppen()
  await feld(lea).fill('Gern!')
  await lea.keyboard.press('Enter')
  await expect(lea.getByRole('alert')).toContainText('Keine Verbindung')
  await expect(feld(lea)).toHaveValue('Gern!')
  await velun.starten()
  await lea.keyboard.press('Enter')
  await expect(lea.getByRole('alert')).toBeHidden()
  await expect(noah.getByText('Gern!')).toBeVisible()

  await lea.getByText('Gern!').click({ delay: 400 })
  await lea.getByRole('button', { name: 'Mehr', exact: true }).click()
  await lea.getByRole('menuitem', { name: 'Bearbeiten' }).click()
  await lea.keyboard.type(' Um acht?')
  await lea.keyboard.press('Enter')
  await expect(noah.getByText('Gern! Um acht?')).toBeVisible()
})

test('a request is accepted while the one who asked still types', async ({ browser, velun }) => {
  const samuel = await fenster(browser, velun, SAMUEL, '/chat/anf_samuel-lea?name=Lea')
  const lea = await fenster(browser, velun, LEA, '/chat/anf_samuel-lea?name=Samuel')
  await feld(samuel).pressSequentially('Hoi Lea, ')
  await lea.getByRole('button', { name: 'Annehmen' }).click()
  await expect(samuel).not.toHaveURL(/anf_/)
  await samuel.keyboard.type('kommst du mit?')
  await samuel.keyboard.press('Enter')
  await expect(lea.getByText('Hoi Lea, kommst du mit?')).toBeVisible()

  // The request's address leads on to the chat, the second time as well.
  for (let besuch = 1; besuch <= 2; besuch++) {
    await lea.evaluate(() => {
      history.pushState(null, '', '/chat/anf_samuel-lea?name=Samuel')
      dispatchEvent(new PopStateEvent('popstate'))
    })
    await expect(lea).not.toHaveURL(/anf_/)
  }
})
