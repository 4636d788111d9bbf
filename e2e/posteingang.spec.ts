import type { Locator } from '@playwright/test'
import type { Velun } from './starten'
import { einzeln, expect, nochmalLaden, sieht, spaeter, test } from './velun'

/** The first is the newest, also when a second passes meanwhile. */
function vieleSchreiben(velun: Velun, anzahl: number): void {
  for (let i = 1; i <= anzahl; i++) {
    const { nachrichten } = velun.gespraech([`freund${i}`, 'anna'], `Hoi, ich bin die Nummer ${i}.`)
    for (const nachricht of nachrichten) nachricht.at -= i * 1000
  }
}

test('what somebody writes in another window raises their row and the count of the tab', async ({
  fenster,
}) => {
  const lea = await fenster('lea')
  // Shortly after midnight the talks of the last hours are from a day before.
  const gespraeche = lea.getByRole('button', { name: /, (\d\d:\d\d|Mo|Di|Mi|Do|Fr|Sa|So)\b/ })
  await expect(gespraeche.first()).toHaveAccessibleName(/^Noah/)
  await lea.getByRole('button', { name: /^Mia,/ }).click()
  await expect(lea.getByText('Neun Uhr beim Brunnen?')).toBeVisible()
  await lea.goBack()
  await expect(lea.getByRole('tab', { name: /Chats/ })).toHaveText(/2/)

  const mia = await fenster('mia')
  await mia.getByRole('button', { name: /^Lea,/ }).click()
  await mia.getByLabel('Schreib Lea …').fill('Bist du schon beim Brunnen?')
  await mia.getByRole('button', { name: 'Senden', exact: true }).click()
  await expect(mia.getByLabel('gesendet').last()).toBeVisible()

  await spaeter(lea)
  await expect(gespraeche.first()).toHaveAccessibleName(/^Mia, 1 ungelesen, Bist du schon beim Brunnen\?/)
  await expect(lea.getByRole('tab', { name: /Chats/ })).toHaveText(/3/)
})

test('taps that come while a chat opens do not open it again, and back there the keyboard goes on', async ({
  fenster,
}) => {
  const page = await fenster('lea')
  // Hidden too: such a tap hits what the new screen is just covering.
  const elif = page.getByRole('button', { name: 'Elif', exact: true, includeHidden: true })
  await elif.press('Enter')
  await elif.dispatchEvent('click')
  await expect(page.getByLabel('Schreib Elif …')).toHaveCount(1)
  await page.goBack()
  await expect(elif).toBeFocused()
})

test('the right mouse button opens what a long press does, and a new list gives the keyboard back', async ({
  fenster,
}) => {
  const page = await fenster('lea')
  await page.getByRole('button', { name: /^Mia,/ }).click({ button: 'right' })
  await expect(page.getByText('Archivieren')).toBeVisible()
  // A sheet that is still on its way up hears no key.
  await expect(async () => {
    await page.keyboard.press('Escape')
    await expect(page.getByText('Archivieren')).toBeHidden({ timeout: 1000 })
  }).toPass()

  const neu = page.getByRole('button', { name: 'Liste', exact: true })
  await neu.press('Enter')
  await page.getByLabel(/^Name der Liste/).fill('Familie')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('radio', { name: 'Familie' })).toBeChecked()
  await expect(neu).toBeFocused()
})

test('one stranger is reported and gone, another accepted and a chat', async ({ velun, fenster }) => {
  velun.anfrage('ben', 'anna', { text: 'Hoi Anna, kommst du am Donnerstag auch schwimmen?' })
  velun.anfrage('carl', 'anna', { text: 'Mit Bitcoin verdiene ich 900 Franken am Tag.' })
  const page = await fenster('anna')
  await expect(page.getByText('Anfragen · 2')).toBeVisible()

  const melden = page.getByRole('button', { name: 'Melden' })
  await page.locator('div', { hasText: 'Bitcoin', has: melden }).last().locator(melden).click()
  await page.getByRole('radio', { name: 'Betrug' }).click()
  await expect(page.getByText('Anfragen · 1')).toBeVisible()
  await expect(page.getByText('Danke — ein Mensch')).toBeInViewport()
  expect(Object.values(velun.lager.zustand.chats.meldungen)).toMatchObject([
    { von: 'anna', ueber: 'carl', grund: 'betrug' },
  ])

  await page.getByRole('button', { name: 'Annehmen · zu Kontakten' }).click()
  await expect(page.getByLabel('Schreib Ben …')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('button', { name: /^Ben,/ })).toBeVisible()
})

test('a quick wheel reaches the last of many chats; those far away hold nothing, and come back', async ({
  velun,
  fenster,
}) => {
  vieleSchreiben(velun, 150)
  const page = await fenster('anna')
  const gespraeche = page.getByRole('button', { name: /ich bin die Nummer/ })
  await expect(gespraeche.first()).toBeVisible()
  await page.mouse.move(180, 400)
  // What is far away has no size; below the last chat there is more than a screen.
  const rollen = (weit: number) =>
    expect(async () => {
      for (let i = 0; i < 20; i++) await page.mouse.wheel(0, weit)
      const letzte = page.getByRole('button', { name: weit > 0 ? /Nummer 150\./ : /Nummer 1\./ })
      await expect(letzte).toBeVisible({ timeout: 500 })
    }).toPass()
  await rollen(600)
  expect(await gespraeche.count()).toBeLessThan(75)
  await rollen(-600)
})

test('whoever comes back finds the inbox and a talk where they left them', async ({ velun, fenster }) => {
  vieleSchreiben(velun, 40)
  velun.gespraech(['ben', 'anna'], ...Array.from({ length: 80 }, (_, i) => `Satz ${i} von 80`))
  const page = await fenster('anna')
  const ben = page.getByRole('button', { name: /^Ben,/ })
  const stelle = async (was: Locator) => Math.round((await was.boundingBox())?.y ?? Number.NaN)

  const freund = page.getByRole('button', { name: /die Nummer 20\./ })
  await expect(ben).toBeVisible()
  await freund.scrollIntoViewIfNeeded()
  const imEingang = await stelle(freund)
  await freund.click()
  await expect(page.getByLabel('Schreib Freund20 …')).toBeVisible()
  await page.goBack()
  await expect.poll(() => stelle(freund)).toBe(imEingang)

  await ben.click()
  const satz = page.getByText('Satz 60 von 80')
  await expect(page.getByText('Satz 79 von 80').filter({ visible: true })).toBeInViewport()
  await satz.scrollIntoViewIfNeeded()
  const imChat = await stelle(satz)
  await page.getByRole('button', { name: 'Kontakt ansehen' }).click()
  await expect(satz).toBeHidden()
  await page.goBack()
  await expect.poll(() => stelle(satz)).toBe(imChat)
})

test('chats that do not load say so, and not that there are none; another try brings them', async ({
  velun,
  fenster,
}) => {
  const page = await fenster('lea', '/konto')
  const weg = '**/me/posteingang'
  await einzeln(page)
  await page.route(weg, (anfrage) => anfrage.abort())
  await page.goto(`${velun.adresse}/matches`)
  await sieht(page, page.getByRole('button', { name: 'Erneut versuchen' }))
  await expect(page.getByText('Starte deinen ersten Chat')).toBeHidden()
  await page.unroute(weg)
  await nochmalLaden(page)
  await expect(page.getByRole('button', { name: /^Noah,/ })).toBeVisible()
})

test('where there is room the inbox stands beside the talk and changes it in place; the way back leads out', async ({
  fenster,
}) => {
  const page = await fenster('lea', '/matches', { breite: 1280 })
  await page.getByRole('button', { name: /^Noah,/ }).click()
  const neben = page.getByRole('complementary')
  await expect(neben.getByRole('button', { name: /^Noah,/ })).toHaveAttribute('aria-current', 'page')
  for (const [name, adresse] of [
    [/^Wandern,/, '/raum/wandern'],
    [/^Mia,/, '/chat/lea-mia'],
  ] as const) {
    await neben.getByRole('button', { name }).click()
    await expect(page).toHaveURL(new RegExp(`${adresse}$`))
  }
  // What was begun stays as the window grows narrow.
  const feld = page.getByLabel('Schreib Mia …')
  await feld.fill('Neun Uhr geht')
  await page.setViewportSize({ width: 800, height: 800 })
  await expect(neben).toHaveCount(0)
  await expect(feld).toHaveValue('Neun Uhr geht')
  await page.goBack()
  await expect(page).toHaveURL(/matches$/)
})

test('in simple view strangers take one row, and whoever writes on a low screen sees what was said', async ({
  velun,
  fenster,
}) => {
  velun.mitglied('dora', { konto: { einfache_ansicht: true } })
  velun.gespraech(['anna', 'dora'], 'Hoi Dora, kommst du am Sonntag zum Essen?')
  for (const wer of ['ben', 'carl']) velun.anfrage(wer, 'dora', { text: 'Hoi Dora' })
  const page = await fenster('dora')
  const anfragen = page.getByRole('button', { name: /^Anfragen · 2: (Ben, Carl|Carl, Ben)$/ })
  await expect(anfragen).toHaveAttribute('aria-expanded', 'false')
  await expect(page.getByRole('button', { name: /^Anna,/ })).toBeInViewport()
  await anfragen.click()
  await expect(page.getByRole('button', { name: 'Annehmen · zu Kontakten' })).toHaveCount(2)

  await page.getByRole('button', { name: /^Anna,/ }).click()
  const foto = page.getByRole('button', { name: 'Foto senden' })
  await expect(foto).toBeVisible()
  const feld = page.getByLabel('Schreib Anna …')
  await feld.click()
  await page.setViewportSize({ width: 360, height: 370 })
  await expect(foto).toHaveCount(0)
  await feld.fill('Liebe Anna, ich komme gern am Sonntag. Soll ich Kuchen mitbringen?')
  for (const stelle of [
    // The inbox below says it too.
    page.getByText('Hoi Dora, kommst').filter({ visible: true }),
    feld,
    page.getByRole('button', { name: 'Senden', exact: true }),
  ])
    await expect(stelle).toBeInViewport({ ratio: 0.99 })
  await page.setViewportSize({ width: 360, height: 640 })
  await expect(foto).toBeVisible()
})
