import type { Page } from '@playwright/test'
import { anmelden, expect, sieht, siehtNichtMehr, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

async function menue(page: Page, name: string) {
  await knopf(page, 'Mehr').click()
  await page.getByRole('menuitem', { name }).click()
}

test('two play a quiz and see the result; one clears the chat for herself, ends it, and the other can only read', async ({
  zuZweit,
}) => {
  const [lea, noah] = await zuZweit('lea', 'noah')
  const antworten = async (page: Page) => {
    for (const frage of await page.getByRole('radiogroup').all())
      await frage.getByRole('radio').first().click()
    await knopf(page, 'Antworten abschicken').click()
  }
  await menue(lea, 'Quiz zu zweit')
  await sieht(lea, /^Fünf Fragen/)
  await antworten(lea)
  await sieht(lea, /^Deine Antworten sind drin/)

  await noah.reload()
  await knopf(noah, /Quiz von Lea wartet/).click()
  await sieht(noah, /^Fünf Fragen/)
  await antworten(noah)
  await sieht(noah, '5 von 5 gleich beantwortet')
  await sieht(lea, '5 von 5 gleich beantwortet')
  await lea.keyboard.press('Escape')

  await menue(lea, 'Chat löschen (nur bei mir)')
  await knopf(lea, 'Ja').click()
  await siehtNichtMehr(lea, 'Respekt.')
  await sieht(lea, 'Bevor ihr euch trefft')
  await noah.keyboard.press('Escape')
  await sieht(noah, 'Respekt.')

  await menue(lea, 'Verbindung beenden')
  await knopf(lea, 'Ja').click()
  await expect(lea).toHaveURL(/matches/)
  await sieht(noah, 'Diese Verbindung ist beendet.')
})

test('a picture shared into the app waits for the sign-in, and goes to whom one chooses', async ({
  page,
  velun,
}) => {
  await page.goto('/teilen?bild=/dev/see.jpg')
  await page.getByLabel('Handynummer').waitFor()
  await anmelden(page, velun, '+41791111101', /teilen/)
  await page.getByRole('checkbox', { name: 'Mia' }).click()
  await page.getByLabel('Text').fill('Schau, der See!')
  await knopf(page, 'Senden').click()
  await sieht(page, 'Schau, der See!')
  await expect(page).toHaveURL(/chat\/lea-mia/)
})
