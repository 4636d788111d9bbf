import { einzeln, expect, sieht, spaeter, test } from './velun'

test('what somebody writes in another window raises their row and the count of the tab', async ({
  fenster,
}) => {
  const lea = await fenster('lea')
  const gespraeche = lea.getByRole('button', { name: /, \d\d:\d\d/ })
  await expect(gespraeche.first()).toHaveAccessibleName(/^Noah/)
  await lea.getByRole('button', { name: /^Mia,/ }).click()
  await expect(lea.getByText('Neun Uhr beim Brunnen?')).toBeVisible()
  await lea.goBack()
  await expect(lea.getByRole('tab', { name: /Chats/ })).toHaveText(/1/)

  const mia = await fenster('mia')
  await mia.getByRole('button', { name: /^Lea,/ }).click()
  await mia.getByLabel('Schreib Lea …').fill('Bist du schon beim Brunnen?')
  await mia.getByRole('button', { name: 'Senden', exact: true }).click()
  await expect(mia.getByLabel('gesendet').last()).toBeVisible()

  await spaeter(lea)
  await expect(gespraeche.first()).toHaveAccessibleName(/^Mia, 1 ungelesen, Bist du schon beim Brunnen\?/)
  await expect(lea.getByRole('tab', { name: /Chats/ })).toHaveText(/2/)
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
  for (let i = 1; i <= 150; i++) velun.gespraech([`freund${i}`, 'anna'], `Hoi, ich bin die Nummer ${i}.`)
  const page = await fenster('anna')
  const gespraeche = page.getByRole('button', { name: /ich bin die Nummer/ })
  await expect(gespraeche.first()).toBeVisible()
  await page.mouse.move(180, 400)
  const rollen = (weit: number) =>
    expect(async () => {
      for (let i = 0; i < 20; i++) await page.mouse.wheel(0, weit)
      await expect(
        page.getByRole('button', { name: weit > 0 ? /Nummer 150\./ : /Nummer 1\./ }),
      ).toBeInViewport({
        timeout: 500,
      })
    }).toPass()
  await rollen(600)
  expect(await gespraeche.count()).toBeLessThan(75)
  await rollen(-600)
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
  const nochmal = page.getByRole('button', { name: 'Erneut versuchen' })
  await sieht(page, nochmal)
  await expect(page.getByText('Starte deinen ersten Chat')).toBeHidden()
  await page.unroute(weg)
  await nochmal.click()
  await expect(page.getByRole('button', { name: /^Noah,/ })).toBeVisible()
})
