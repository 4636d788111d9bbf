import type { Locator, Page } from '@playwright/test'
import { expect, spaeter, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

/** Draws a finger over the story that shows, which rests so long before it lifts. */
async function streichen(page: Page, dx: number, ruht = 0) {
  const { x, y, width, height } = (await knopf(page, 'Weiter').boundingBox()) ?? {
    x: 0,
    y: 0,
    width: 0,
    height: 0,
  }
  const [von, hoehe] = [x + width / 2, y + height * 0.85]
  await page.mouse.move(von, hoehe)
  await page.mouse.down()
  await page.mouse.move(von + dx, hoehe, { steps: 3 })
  if (ruht) {
    await expect(knopf(page, 'Weiterlaufen lassen')).toBeVisible()
    await spaeter(page, ruht)
  }
  await page.mouse.up()
}

/** Taps something on a story; on a slow machine that has stepped on by then, and one goes back to it. */
const rechtzeitig = (page: Page, was: Locator) =>
  expect(async () => {
    if (!(await was.isVisible())) await page.keyboard.press('ArrowLeft')
    await was.click({ timeout: 1000 })
  }).toPass()

test('one thumb leads through the stories of friends, and what a member does with them stops the clock', async ({
  fenster,
  velun,
}) => {
  const page = await fenster('lea', '/entdecken')
  await knopf(page, /^Filter: .*Neue Stories von 6/).click()
  await knopf(page, /Mia$/).click()
  await expect(page.getByText('Schon im Wasser gewesen!').first()).toBeVisible()
  await streichen(page, 0, 60_000)
  await expect(page.getByText('Schon im Wasser gewesen!').first()).toBeVisible()
  await spaeter(page, 5000)

  await rechtzeitig(page, knopf(page, 'Pizza'))
  await expect(knopf(page, 'Pizza')).toHaveAttribute('aria-pressed', 'true')
  await page.keyboard.press('ArrowRight')
  await rechtzeitig(page, page.getByText('Was soll ich heute backen?'))
  await spaeter(page, 60_000)
  const antwort = page.getByPlaceholder('Deine Antwort auf die Frage …')
  await antwort.fill('Zopf!')
  // A tap beside the keyboard puts that away, and nothing else.
  await streichen(page, 0)
  await expect(antwort).not.toBeFocused()
  await expect(antwort).toHaveValue('Zopf!')
  await antwort.press('Enter')
  await expect(page.getByText('Gesendet — im Chat mit Mia.')).toBeVisible()

  await streichen(page, -120)
  await expect(page.getByText('Elif', { exact: true }).last()).toBeVisible()
  await knopf(page, 'Mit 😍 reagieren').click()
  await expect(page.getByText('Reaktion gesendet 😍')).toBeVisible()
  await streichen(page, 120)
  await expect(page.getByText('Mia', { exact: true }).last()).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page).toHaveURL(/entdecken/)

  const { stories, chats } = velun.lager.zustand
  const [erste, zweite, dritte, ...rest] = Object.values(stories.stories)
  expect([erste, zweite, dritte].map((eine) => eine && 'lea' in eine.gesehen)).toEqual([true, true, true])
  expect(rest.find(({ von }) => von === 'tim')?.gesehen).toEqual({})
  expect(zweite?.stimmen.lea).toBe(1)
  expect(chats.chats['lea-mia']?.nachrichten.at(-1)?.text).toBe('↩ «Was soll ich heute backen?»\nZopf!')
})

test('an author sees who was there, and takes a story away while it is looked at', async ({
  fenster,
  velun,
}) => {
  for (const [id, eine] of Object.entries(velun.lager.zustand.stories.stories)) {
    if (eine.von === 'mia' && id !== 'story-0') delete velun.lager.zustand.stories.stories[id]
  }
  const leas = await fenster('lea', '/story/mia')
  await expect(leas.getByText('Schon im Wasser gewesen!').first()).toBeVisible()
  await knopf(leas, 'Anhalten').click()

  const mias = await fenster('mia', '/story/ich')
  await knopf(mias, 'Gesehen von 2').click()
  await expect(mias.getByRole('dialog').getByText('Lea')).toBeVisible()
  await knopf(mias.getByRole('dialog') as never, 'Schliessen').click()
  await knopf(mias, 'Mehr').click()
  await knopf(mias, 'Löschen').click()
  await mias.getByRole('alertdialog').getByRole('button', { name: 'Löschen' }).click()
  await expect(mias.getByText('Du hast gerade keine Story.')).toBeVisible()

  await knopf(leas, 'Mit 👍 reagieren').click()
  await expect(leas.getByText('Diese Story gibt es nicht mehr.')).toBeVisible()
  await expect(leas.getByText('Keine Story mehr sichtbar.')).toBeVisible()
})
