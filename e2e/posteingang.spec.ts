import { anmelden, expect, test } from './velun'

const LEA = '+41791111101'
const NOAH = '+41791111102'
const MIA = '+41791111103'
const TAKT_MS = 20_000

test('what somebody writes in another window raises their row and the count of the tab', async ({
  browser,
  page,
  velun,
}) => {
  await page.clock.install()
  await page.goto('/')
  await anmelden(page, velun, LEA)
  const gespraeche = page.getByRole('button', { name: /, \d\d:\d\d/ })
  await expect(gespraeche.first()).toHaveAccessibleName(/^Noah/)
  await page.getByRole('button', { name: /^Mia,/ }).click()
  await expect(page.getByText('Neun Uhr beim Brunnen?')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('tab', { name: /Chats/ })).toHaveText(/1/)

  const andere = await (await browser.newContext()).newPage()
  await andere.goto(velun.adresse)
  await anmelden(andere, velun, MIA)
  await andere.getByRole('button', { name: /^Lea,/ }).click()
  await andere.getByLabel('Schreib Lea …').fill('Bist du schon beim Brunnen?')
  await andere.getByRole('button', { name: 'Senden' }).click()
  await expect(andere.getByText('Bist du schon beim Brunnen?')).toBeVisible()

  await page.clock.fastForward(TAKT_MS)
  await expect(gespraeche.first()).toHaveAccessibleName(/^Mia, 1 ungelesen, Bist du schon beim Brunnen\?/)
  await expect(page.getByRole('tab', { name: /Chats/ })).toHaveText(/2/)
})

test('taps that come while a chat opens do not open it again, and back there the keyboard goes on', async ({
  page,
  velun,
}) => {
  await page.goto('/')
  await anmelden(page, velun, LEA)
  // Hidden too: such a tap hits what the new screen is just covering.
  const elif = page.getByRole('button', { name: 'Elif', exact: true, includeHidden: true })
  await elif.press('Enter')
  await elif.dispatchEvent('click')
  await expect(page.getByLabel('Schreib Elif …')).toHaveCount(1)
  await page.goBack()
  await expect(elif).toBeFocused()
})

test('one stranger is reported and gone, another accepted and a chat', async ({ page, velun }) => {
  await page.goto('/')
  await anmelden(page, velun, NOAH)
  await expect(page.getByText('Anfragen · 2')).toBeVisible()

  await page.getByRole('button', { name: 'Melden' }).last().click()
  await page.getByRole('radio', { name: 'Betrug' }).click()
  await expect(page.getByText('Anfragen · 1')).toBeVisible()
  await expect(page.getByText('Danke — ein Mensch')).toBeInViewport()
  expect(Object.values(velun.lager.zustand.chats.meldungen)).toMatchObject([
    { von: 'noah', ueber: 'beat', grund: 'betrug' },
  ])

  await page.getByRole('button', { name: 'Annehmen · zu Kontakten' }).click()
  await expect(page.getByLabel('Schreib Chiara …')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('button', { name: /^Chiara,/ })).toBeVisible()
})
