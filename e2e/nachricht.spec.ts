import type { Page } from '@playwright/test'
import { chatWeg, expect, halten, sieht, siehtNichtMehr, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

async function menue(page: Page, name: string) {
  await knopf(page, 'Mehr').click()
  await page.getByRole('menuitem', { name }).click()
}

test('what one does with a message shows in the open chat of the other', async ({ zuZweit }) => {
  const [lea, noah] = await zuZweit('lea', 'noah')

  await halten(lea, lea.getByText('Respekt.'))
  await lea.getByRole('checkbox', { name: '😮' }).click()
  const reaktion = (page: Page) => page.getByRole('checkbox', { name: '😮' })
  await sieht(noah, reaktion(noah))
  // The bar with the same sign may still be fading.
  await reaktion(lea).last().click()
  await siehtNichtMehr(noah, reaktion(noah))

  await halten(lea, lea.getByText('Respekt.'))
  await menue(lea, 'Fixieren')
  const fixiert = knopf(noah, /^Fixierte Nachricht: Respekt/)
  await sieht(noah, fixiert)
  await fixiert.click({ button: 'right' })
  await knopf(noah, 'Fixierung lösen').click()
  await siehtNichtMehr(lea, knopf(lea, /^Fixierte Nachricht/))

  await halten(noah, noah.getByText('Respekt.'))
  await knopf(noah, 'Löschen').click()
  await knopf(noah, 'Für alle löschen').click()
  await expect(noah.getByText('Respekt.')).toBeHidden()
  await siehtNichtMehr(lea, 'Respekt.')
  await expect(lea.getByText('Nachricht gelöscht')).toBeVisible()
})

test('in large type a small phone shows all that can be done with a message', async ({ velun, fenster }) => {
  velun.mitglied('lea').konto.einfache_ansicht = true
  const lea = await fenster('lea', '/chat/lea-noah')
  await halten(lea, lea.getByText('Respekt.'))
  // The reactions open above it, where the talk ends.
  await expect(lea.getByRole('checkbox', { name: '👍' })).toBeInViewport({ ratio: 1 })
  await expect(knopf(lea, 'Mehr')).toBeInViewport({ ratio: 1 })
})

test('without a mouse: two are starred and copied, one goes for the member alone', async ({ fenster }) => {
  const lea = await fenster('lea', '/chat/lea-noah')
  await lea.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  const druecken = async (...tasten: string[]) => {
    for (const taste of tasten) await lea.keyboard.press(taste)
  }
  const blase = lea.locator('[tabindex]', { hasText: 'Respekt.' }).last()

  await blase.focus()
  await druecken('Shift+F10')
  await lea.getByRole('checkbox', { name: 'See. Am liebsten' }).focus()
  await druecken('Space')
  await knopf(lea, 'Markieren').focus()
  await druecken('Enter')
  await expect(lea.getByText('★')).toHaveCount(2)

  await blase.focus()
  await druecken('Space')
  await lea.getByRole('checkbox', { name: 'See. Am liebsten' }).focus()
  await druecken('Space')
  await knopf(lea, 'Mehr').focus()
  await druecken('Enter')
  await lea.getByRole('menuitem', { name: 'Kopieren' }).focus()
  await druecken('Enter')
  const kopie = () => lea.evaluate(() => navigator.clipboard.readText())
  await expect.poll(kopie).toMatch(/^\[\d\d:\d\d\] Noah: Respekt\..*\n\[\d\d:\d\d\] Noah: See\./)

  // The selection leads to its bar, and back to the message.
  await blase.focus()
  await druecken('Space', 'Escape', 'Space', 'Tab', 'Tab', 'Tab', 'Tab', 'Enter')
  await knopf(lea, 'Für mich löschen').focus()
  await druecken('Enter')
  await expect(lea.getByText('Respekt.')).toBeHidden()
})

test('a pin and a hit far back lead to their messages; the talk goes on from there, and back to its end', async ({
  fenster,
  velun,
}) => {
  const chat = velun.gespraech(['anna', 'ben'], ...Array.from({ length: 800 }, (_, i) => `Nummer ${i}`))
  chat.fixiert = chat.nachrichten.slice(5, 6).map(({ id }) => id)
  const lea = await fenster('anna', chatWeg(velun, 'anna', 'ben'))
  const nummer = (n: number) => lea.getByRole('article').getByText(`Nummer ${n}`, { exact: true })
  // A busy machine lets the wheel run past: then it turns back.
  const rollen = (bis: number) =>
    expect(async () => {
      const hier = await lea.getByRole('article').evaluateAll((alle) => {
        const mitte = alle.find((eine) => eine.getBoundingClientRect().bottom > innerHeight / 2)
        return Number(/Nummer (\d+)/.exec(mitte?.textContent ?? '')?.[1])
      })
      await lea.mouse.wheel(0, hier > bis ? -300 : 300)
      await expect(nummer(bis)).toBeInViewport({ timeout: 300 })
    }).toPass()

  await expect(nummer(799)).toBeInViewport()
  await lea.mouse.move(180, 400)
  await rollen(700)
  // What has come stays where the member reads.
  const oben = async () => (await nummer(700).boundingBox())?.y ?? 0
  const stelle = await oben()
  await lea.waitForTimeout(500)
  expect(await oben()).toBeCloseTo(stelle, 0)

  await knopf(lea, /^Fixierte Nachricht/).click()
  await expect(nummer(5)).toBeInViewport()
  await lea.mouse.move(180, 400)
  await rollen(120)
  await knopf(lea, 'Zu den neuesten Nachrichten').click()
  await expect(nummer(799)).toBeInViewport()

  await menue(lea, 'Im Chat suchen')
  await lea.getByRole('textbox', { name: 'Im Chat suchen' }).fill('Nummer 321')
  await knopf(lea, /Nummer 321/).click()
  await expect(nummer(321)).toBeInViewport()
  await expect(nummer(799)).toHaveCount(0)
  await lea.getByLabel(/^Schreib /).fill('Da!')
  await lea.keyboard.press('Enter')
  await sieht(lea, 'Da!')
})
