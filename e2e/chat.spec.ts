import type { Page } from '@playwright/test'
import { expect, halten, sieht, siehtNichtMehr, spaeter, test, verdecken } from './velun'

const feld = (page: Page) => page.getByLabel(/^Schreib /)

test('two members talk, and what is sent while the back end is away arrives by itself, once', async ({
  zuZweit,
  velun,
}) => {
  const [lea, noah] = await zuZweit('lea', 'noah')

  await feld(noah).pressSequentially('Am Samstag?')
  await sieht(lea, 'tippt …')
  await noah.keyboard.press('Enter')
  await sieht(lea, 'Am Samstag?')
  await sieht(noah, noah.getByLabel('gelesen').last())

  velun.stoppen()
  await feld(lea).fill('Gern!')
  await lea.keyboard.press('Enter')
  await feld(lea).fill('Soll ich')
  await sieht(lea, lea.getByLabel('Wird gesendet …'))
  // Neither a reload nor the end of the app loses what was sent, or just begun.
  await lea.reload()
  await sieht(lea, 'Gern!')
  await expect(feld(lea)).toHaveValue('Soll ich')
  await sieht(lea, lea.getByRole('button', { name: 'Nochmals' }))
  velun.starten()
  await sieht(noah, 'Gern!')
  await siehtNichtMehr(lea, lea.getByRole('button', { name: 'Nochmals' }))
  await expect(lea.getByText('Gern!')).toHaveCount(1)
  await feld(lea).fill('')

  await halten(lea, lea.getByText('Gern!'))
  await lea.getByRole('button', { name: 'Mehr', exact: true }).click()
  await lea.getByRole('menuitem', { name: 'Bearbeiten' }).click()
  await lea.keyboard.type(' Um acht?')
  await lea.keyboard.press('Enter')
  await sieht(noah, 'Gern! Um acht?')
})

test.describe('another back end', () => {
  test.use({ zugaben: false })

  test('where replies get lost each message arrives once, also the same words said twice', async ({
    velun,
    fenster,
  }) => {
    const { id } = velun.gespraech(['anna', 'ben'], 'Ja')
    const page = await fenster('anna', `/chat/${id}`)
    let verlorene = 0
    await page.route(`**/me/chats/${id}`, async (ruf) => {
      if (ruf.request().method() !== 'POST' || verlorene === 3) return ruf.continue()
      verlorene++
      await ruf.fetch()
      await ruf.abort()
    })
    const worte = ['Ja', 'Ja', 'Bis gleich!', 'Am Brunnen.']
    for (const text of worte) {
      await feld(page).fill(text)
      await page.keyboard.press('Enter')
    }
    // What has no reply yet outlives the page.
    await page.reload()
    await sieht(page, 'Am Brunnen.')
    const da = () => velun.lager.zustand.chats.chats[id]?.nachrichten.map(({ text }) => text)
    await expect(async () => {
      await spaeter(page, 5000)
      expect(da()).toEqual(['Ja', ...worte])
    }).toPass()
    await spaeter(page, 60_000)
    expect([da(), verlorene]).toEqual([['Ja', ...worte], 3])
    await expect(page.getByText('Ja', { exact: true })).toHaveCount(3)
  })
})

test('a request is accepted while the one who asked still types', async ({ fenster }) => {
  const samuel = await fenster('samuel', '/chat/anf_samuel-lea')
  const lea = await fenster('lea', '/chat/anf_samuel-lea')
  await feld(samuel).pressSequentially('Hoi Lea, ')
  await lea.getByRole('button', { name: 'Annehmen' }).click()
  await expect(lea).not.toHaveURL(/anf_/)
  await spaeter(samuel)
  await expect(samuel).not.toHaveURL(/anf_/)
  await samuel.keyboard.type('kommst du mit?')
  await samuel.keyboard.press('Enter')
  await sieht(lea, 'Hoi Lea, kommst du mit?')

  // The request's address leads on to the chat, the second time as well.
  for (let besuch = 1; besuch <= 2; besuch++) {
    await lea.evaluate(() => {
      history.pushState(null, '', '/chat/anf_samuel-lea')
      dispatchEvent(new PopStateEvent('popstate'))
    })
    await expect(lea).not.toHaveURL(/anf_/)
  }
})

test('who the other is says the record: an address can name nobody else', async ({ fenster }) => {
  const lea = await fenster('lea', '/chat/lea-noah?name=Mia&name=Ruth&user=mia&foto=demo-2-0')
  await expect(feld(lea)).toHaveAttribute('aria-label', 'Schreib Noah …')
  await expect(lea.getByText('Mia')).toHaveCount(0)
  await expect(lea.locator('img[src*="/profile/mia/"]')).toHaveCount(0)
})

test('in a hidden tab nothing is read and nobody is there; back in sight all of it shows at once', async ({
  zuZweit,
}) => {
  const [lea, noah] = await zuZweit('lea', 'noah')
  await sieht(noah, 'online')
  // A first load still on its way would bring the news along.
  await sieht(lea, 'Respekt.')
  await verdecken(lea, true)
  await feld(noah).fill('Bist du da?')
  await noah.keyboard.press('Enter')
  await sieht(noah, noah.getByLabel('gesendet').last())
  for (let i = 0; i < 3; i++) await spaeter(noah, 30_000)
  await spaeter(lea, 60_000)
  await expect(lea.getByText('Bist du da?')).toHaveCount(0)

  await verdecken(lea, false)
  await expect(lea.getByText('Bist du da?')).toBeVisible()
  await sieht(noah, noah.getByLabel('gelesen').last())
})
