import { expect, test } from './velun'

test('a long text unfolds where it is read, and a link leads out of the app', async ({ fenster, velun }) => {
  const page = await fenster('lea', '/chat/lea-noah')
  const senden = async (text: string) => {
    await page.getByLabel('Schreib Noah …').fill(text)
    await page.keyboard.press('Enter')
  }
  await senden(`Anfang ${'und dann an den See '.repeat(45)}Ende.`)
  const text = page.getByText(/^Anfang/)
  const oben = async () => (await text.boundingBox())?.y
  const weiter = page.getByRole('button', { name: 'Weiterlesen' })
  // Comes into view, and to rest.
  await weiter.hover()
  const vorher = await oben()
  await weiter.press('Space')
  await expect(text).toHaveText(/Ende\.$/)
  expect(await oben()).toBeCloseTo(vorher ?? 0, 0)

  await senden(`Lies das: ${velun.adresse}/agb.`)
  const [seite] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('link', { name: `${velun.adresse}/agb`, exact: true }).click(),
  ])
  await expect(seite).toHaveURL(`${velun.adresse}/agb`)
  expect(await seite.evaluate(() => [window.opener, document.referrer])).toEqual([null, ''])
})
