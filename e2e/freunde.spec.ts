import type { Page } from '@playwright/test'
import { expect, sieht, siehtNichtMehr, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

async function suchen(page: Page, wen: string) {
  const feld = page.getByLabel('Suchen: Name, @Name, Nummer oder E-Mail')
  await feld.fill(wen)
  await page.keyboard.press('Enter')
  // Elsewhere a second Enter would press what got the focus.
  await expect(feld).toBeFocused()
}

test('one finds the other by @name and asks, the other accepts, and both write; a block ends it all', async ({
  fenster,
}) => {
  const [luca, elif] = await Promise.all([fenster('luca', '/freunde'), fenster('elif', '/matches')])
  await knopf(luca, 'Kontakt hinzufügen').click()
  await suchen(luca, '@elif')
  await knopf(luca, 'Als Freund hinzufügen').click()
  await sieht(luca, /Anfrage gesendet — sobald Elif annimmt/)
  await knopf(luca, 'Schliessen').first().click()

  await elif.reload()
  await knopf(elif, 'Mehr, 1').click()
  await elif.getByRole('menuitem', { name: 'Freunde & Kontakte' }).click()
  await knopf(elif, 'Annehmen').click()
  await siehtNichtMehr(elif, 'Freundschaftsanfragen · 1 neue')

  await luca.reload()
  const elifsZeile = knopf(luca, /^Elif ansehen/).locator('../..')
  await elifsZeile.getByRole('button', { name: 'Als engen Freund markieren' }).click()
  await expect(elifsZeile.getByRole('button', { name: 'Nicht mehr enger Freund' })).toBeVisible()
  await elifsZeile.getByRole('button', { name: 'Chat starten' }).click()
  await luca.getByLabel('Schreib Elif …').fill('Ciao Elif!')
  await luca.keyboard.press('Enter')

  await elif.goto(new URL('/matches', elif.url()).href)
  await sieht(elif, 'Ciao Elif!')
  await knopf(elif, 'Profilbild ansehen: Luca').click()
  await sieht(elif, /Freunde seit/)
  await knopf(elif, 'Luca blockieren').click()
  await knopf(elif, 'Blockieren').click()
  await siehtNichtMehr(elif, 'Ciao Elif!')
  // He still has the chat open.
  await siehtNichtMehr(luca, 'Ciao Elif!')
  await sieht(luca, 'Diesen Chat gibt es nicht (mehr).')

  await luca.goto(new URL('/freunde', luca.url()).href)
  await knopf(luca, 'Kontakt hinzufügen').click()
  await suchen(luca, '@elif')
  await sieht(luca, 'Niemand gefunden')
})

test("a stranger's first message lands in the inbox, and whoever knows nobody writes to the team", async ({
  velun,
  fenster,
}) => {
  velun.mitglied('paul')
  const [paul, jonas] = await Promise.all([
    fenster('paul', '/matches?neu=kontakt'),
    fenster('jonas', '/matches'),
  ])
  await suchen(paul, '079 111 11 06')
  await paul.getByLabel(/^Erste Nachricht/).fill('Hoi Jonas, Paul vom Chor!')
  await knopf(paul, 'Nachricht senden').click()
  await sieht(paul, /Gesendet ✓/)
  await sieht(jonas, 'Hoi Jonas, Paul vom Chor!')

  await knopf(paul, 'Schliessen').first().click()
  await knopf(paul, /^Vera schreiben/).click()
  await expect(paul.getByLabel('Schreib Vera …')).toBeVisible()
  await paul.goBack()
  await expect(knopf(paul, /^Vera schreiben/)).toBeVisible()
  await expect(paul.getByLabel(/^Suchen: Name/)).toBeHidden()
})

test('three found a group and write in it', async ({ fenster }) => {
  const [lea, mia] = await Promise.all([
    fenster('lea', '/freunde?gruppe=1&mit=noah'),
    fenster('mia', '/matches'),
  ])
  await expect(lea.getByRole('checkbox', { name: 'Noah', checked: true })).toBeVisible()
  await lea.getByRole('checkbox', { name: 'Mia' }).click()
  await lea.getByLabel('Name der Gruppe').fill('Aareschwimmen')
  await knopf(lea, 'Gründen').dblclick()
  await sieht(lea, /Gruppe gegründet/)
  await sieht(mia, 'Aareschwimmen')
  expect(await mia.getByText('Aareschwimmen', { exact: true }).count()).toBe(1)
  await knopf(mia, /^Aareschwimmen/).click()
  await mia.getByLabel('An alle im Raum …').fill('Um sechs beim Eichholz?')
  await mia.keyboard.press('Enter')
  const noah = await fenster('noah', '/matches')
  await sieht(noah, /Mia: Um sechs beim Eichholz/)
})

test("a link opens a friend's chat once: whoever goes back stays among the friends", async ({ fenster }) => {
  const lea = await fenster('lea', '/freunde?chat=mia')
  await expect(lea.getByLabel('Schreib Mia …')).toBeVisible()
  await lea.goBack()
  await sieht(lea, 'Vielleicht kennst du')
  await lea.reload()
  await sieht(lea, 'Vielleicht kennst du')
  await expect(lea.getByLabel('Schreib Mia …')).toBeHidden()
})
