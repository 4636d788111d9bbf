import { expect, sieht, spaeter, test } from './velun'

test('a dead line takes neither the app nor what is being typed, and new screens come with it', async ({
  fenster,
}) => {
  const page = await fenster('lea', '/matches')
  const suche = page.getByRole('textbox', { name: 'Suchen' }).first()
  await suche.fill('No')
  // The browser goes on believing itself online.
  await page.route('**', (ruf) => ruf.abort())
  for (let s = 0; s < 60; s += 5) await spaeter(page, 5000)
  await expect(suche).toHaveValue('No')

  await page.getByRole('tab', { name: 'Räume' }).click()
  await sieht(page, 'Diese Seite braucht noch Verbindung.')
  for (let s = 0; s < 60; s += 5) await spaeter(page, 5000)
  await page.unroute('**')
  await sieht(page, 'Meine Räume')
})

test('where a release has taken the scripts away, the page begins anew with its own', async ({ fenster }) => {
  const page = await fenster('lea', '/matches')
  await expect(page.getByText('Noah').first()).toBeVisible()
  const skript = /\/entdecken-\w+\.js$/
  await page.route(skript, (ruf) => ruf.fulfill({ status: 404 }))
  await page.route('/', async (ruf) => {
    const response = await ruf.fetch()
    await ruf.fulfill({ response, body: (await response.text()).replace(/eintritt-\w+/, 'eintritt-neu') })
  })
  const neu = page.waitForEvent('load')
  await page.getByRole('tab', { name: 'Entdecken' }).click()
  await neu
  await page.unroute(skript)
  await sieht(page, 'Vorschläge')
})
