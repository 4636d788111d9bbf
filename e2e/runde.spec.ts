import type { Page } from '@playwright/test'
import { schreiben } from '../backend/chats/nachricht'
import { finden } from '../backend/finden'
import { expect, sieht, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
const feld = (page: Page) => page.getByLabel('An alle im Raum …')
const nachricht = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text }).last()

async function senden(page: Page, text: string) {
  await feld(page).fill(text)
  await feld(page).press('Enter')
}

test('three friends: one asks, one answers and corrects it, one reacts; what is deleted goes for all', async ({
  fenster,
}) => {
  const lea = await fenster('lea', '/matches')
  const [mia, noah] = await Promise.all([
    fenster('mia', '/raum/k_spielabend'),
    fenster('noah', '/raum/k_spielabend'),
  ])
  await knopf(lea, /^Spielabend am Mittwoch/).click()
  await senden(lea, 'Reicht ein Liter?')
  await sieht(mia, nachricht(mia, 'Reicht ein Liter?'))
  await expect(nachricht(mia, 'Reicht ein Liter?')).toContainText(/^Lea/)

  await nachricht(mia, 'Reicht ein Liter?').click()
  await knopf(mia, 'Antworten').click()
  await senden(mia, 'Nimm zwie')
  // Beside the quote, which would lead to its message; nothing can be done with it until it has arrived.
  await expect(async () => {
    await mia.getByText('Nimm zwie').click()
    await expect(knopf(mia, 'Bearbeiten')).toBeVisible({ timeout: 1000 })
  }).toPass()
  await knopf(mia, 'Bearbeiten').click()
  await senden(mia, 'Nimm zwei')
  await sieht(noah, nachricht(noah, 'Nimm zwei'))
  await expect(nachricht(noah, 'Nimm zwei')).toContainText(/^Mia.*Lea.*Reicht ein Liter\?.*bearbeitet/s)

  await nachricht(noah, 'Nimm zwei').press('Space')
  await noah.getByRole('checkbox', { name: '👍' }).click()
  await sieht(mia, mia.getByRole('checkbox', { name: '👍' }))

  await nachricht(mia, 'Nimm zwei').press('Enter')
  await knopf(mia, 'Für alle löschen').click()
  await knopf(mia, 'Für alle löschen').click()
  for (const page of [lea, noah]) await sieht(page, nachricht(page, 'Nachricht gelöscht'))
})

test('three in a topic room: a quote leads far back, a sticker comes, a message is reported', async ({
  fenster,
  velun,
}) => {
  const { zustand } = velun.lager
  const chat = finden(zustand.chats.chats, 'wandern')
  const frage = schreiben(zustand, chat, 'samuel', { text: 'Wo beginnt der Weg?' }).id
  for (let i = 0; i < 300; i++) schreiben(zustand, chat, 'ruth', { text: `Schritt ${i}` })
  schreiben(zustand, chat, 'luca', { text: 'In Mülenen.', antwortAuf: frage })
  const [luca, samuel, ruth] = await Promise.all(
    ['luca', 'samuel', 'ruth'].map((wer) => fenster(wer, '/raum/wandern')),
  )
  if (!luca || !samuel || !ruth) return

  await samuel.getByRole('button', { name: /Wo beginnt der Weg/ }).click()
  await expect(samuel.getByText('Schritt 0', { exact: true })).toBeInViewport()

  await knopf(luca, 'Emoji auswählen').click()
  await luca.getByText('✨ Sticker').click()
  await knopf(luca, 'Prost').click()
  await sieht(ruth, ruth.getByRole('img', { name: 'Prost' }))

  await nachricht(ruth, 'In Mülenen.').press('Enter')
  await knopf(ruth, 'Melden').click()
  await ruth.getByText('Belästigung').click()
  await expect(ruth.getByText('Danke — ein Mensch schaut es')).toBeVisible()
})
