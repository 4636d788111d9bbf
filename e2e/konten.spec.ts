import { chatWeg, expect, falten, gesendet, sieht, spaeter, test } from './velun'

test('between two accounts nothing of the first shows in the other, and what it has not sent waits for it', async ({
  velun,
  fenster,
}) => {
  velun.mitglied('anna', { konto: { email: 'anna@velun.example' } })
  velun.mitglied('firma', { konto: { display_name: 'Käserei Moos', nur_promoter: true } })
  velun.lager.zustand.konten.firmen.firma = { von: 'anna' }
  velun.gespraech(['anna', 'ben'], 'Kommst du?')
  const anna = await fenster('anna', chatWeg(velun, 'anna', 'ben'))
  const weg = /\/me\/chats\/anna-ben$/
  await anna.route(weg, (ruf) => (ruf.request().method() === 'POST' ? ruf.abort() : ruf.continue()))
  await anna.getByLabel(/^Schreib /).fill('Um acht am See!')
  await anna.keyboard.press('Enter')
  await sieht(anna, 'Um acht am See!')

  await anna.evaluate(() => {
    history.pushState(null, '', '/konto')
    dispatchEvent(new PopStateEvent('popstate'))
  })
  // Whether a frame shows something of hers, from when the device holds the other account's token.
  await anna.evaluate(() => {
    const altes = localStorage.getItem('velun_token')
    const bilder: boolean[] = []
    Object.assign(window, { bilder })
    const bild = () => {
      if (localStorage.getItem('velun_token') !== altes)
        bilder.push(/anna@velun|am See/.test(`${document.body.textContent}`))
      requestAnimationFrame(bild)
    }
    bild()
  })
  await falten(anna, 'Meine Konten')
  await anna.getByRole('button', { name: 'Wechseln zu Käserei Moos' }).click()
  await expect(anna).toHaveURL(/promoter/)
  await anna.unroute(weg)
  await spaeter(anna, 60_000)
  await anna.getByRole('button', { name: 'Mein Konto' }).click()
  await sieht(anna, /^Käserei Moos · /)
  const bilder = await anna.evaluate(() => (window as unknown as { bilder: boolean[] }).bilder)
  // Hers may stand a frame longer, until the new account is drawn; from then on nothing of it comes back.
  expect(bilder.slice(bilder.indexOf(false))).not.toContain(true)
  expect(velun.lager.zustand.chats.chats['anna-ben']?.nachrichten).toHaveLength(1)

  await falten(anna, 'Meine Konten')
  await anna.getByRole('button', { name: 'Wechseln zu Anna' }).click()
  await expect(anna).toHaveURL(/matches/)
  const ben = await fenster('ben', chatWeg(velun, 'ben', 'anna'))
  await sieht(ben, 'Um acht am See!')
})

test('a computer is signed in by its link and gets the data; the phone ends it', async ({
  velun,
  fenster,
  page,
}) => {
  const lea = await fenster('lea', '/verknuepfte-geraete')
  await page.goto(`${velun.backend}/login`)
  const link = await page.locator('code').innerText()
  const einfuegen = async () => {
    await lea.getByRole('button', { name: 'Gerät verknüpfen' }).click()
    await lea.getByLabel(/füge den Link ein/).fill(link)
    await lea.getByRole('button', { name: 'Weiter' }).click()
  }
  await einfuegen()
  await lea.getByRole('button', { name: 'Verknüpfen', exact: true }).click()
  await sieht(lea, /ist jetzt angemeldet/)
  await spaeter(page, 3000)
  await expect(page).toHaveURL(/konto/)
  const zip = page.waitForEvent('download')
  await page.getByRole('link', { name: 'Export herunterladen' }).click()
  expect((await zip).suggestedFilename()).toBe('velun-daten.zip')

  await einfuegen()
  await sieht(lea, /gilt nicht mehr/)
  await lea.getByRole('button', { name: /: abmelden$/ }).click()
  await sieht(lea, 'Noch kein Gerät verknüpft.')
  await page.reload()
  await expect(page).toHaveURL(/login/)
})

test('whoever asks for deletion is out everywhere, and may stay when they come back', async ({
  velun,
  fenster,
}) => {
  const [lea, anderes] = [await fenster('lea', '/konto'), await fenster('lea', '/matches')]
  await falten(lea, 'Meine Daten')
  await lea.getByRole('button', { name: 'Konto löschen …' }).click()
  await lea.getByRole('button', { name: 'Löschung in 30 Tagen bestätigen' }).click()
  await lea.getByRole('button', { name: 'Löschen', exact: true }).click()
  await expect(lea.getByLabel('Handynummer')).toBeVisible()
  await sieht(anderes, anderes.getByLabel('Handynummer'))

  const wieder = await fenster('lea', '/matches')
  await sieht(wieder, /Löschung läuft/)
  await wieder.getByRole('button', { name: 'Löschung abbrechen' }).click()
  await expect(wieder.getByRole('dialog')).toHaveCount(0)
  expect(velun.mitglied('lea').konto.deletion_at).toBeNull()
})

test('a member gives the account another address, which its former one hears of', async ({
  velun,
  fenster,
}) => {
  velun.mitglied('anna', { konto: { email: 'anna@velun.example' } })
  const anna = await fenster('anna', '/konto')
  await falten(anna, 'Konto sichern')
  await anna.getByRole('button', { name: 'E-Mail ändern' }).click()
  await sieht(anna, /Bis du sie bestätigst, gilt anna@/)
  await anna.getByPlaceholder('lea@beispiel.ch').fill('neu@velun.example')
  await anna.getByRole('button', { name: 'Code per E-Mail' }).click()
  const frage = anna.getByRole('dialog')
  await frage.getByLabel('6-stelliger Code').fill(await gesendet(velun, 'anna@velun.example'))
  await frage.getByRole('button', { name: 'Weiter' }).click()
  await sieht(anna, /^Code an n/)
  await anna.getByPlaceholder('6-stelliger Code').fill(await gesendet(velun, 'neu@velun.example'))
  await anna.getByRole('button', { name: 'Bestätigen' }).click()
  await sieht(anna, /neu@velun\.example — damit/)
  expect(velun.lager.zustand.auth.ausgang[0]?.an).toBe('anna@velun.example')
})

test('another number for an account is up to whoever gets the codes of the old one', async ({
  velun,
  fenster,
}) => {
  const [alte, neue] = ['+41791234567', '+41797654321']
  velun.mitglied('anna', { nummer: alte })
  const anna = await fenster('anna', '/konto')
  await falten(anna, 'Handynummer (freiwillig)')
  await anna.getByRole('button', { name: 'Nummer ändern' }).click()
  await anna.getByLabel('Handynummer').fill('079 765 43 21')
  await anna.getByRole('button', { name: 'Code per SMS' }).click()
  const frage = anna.getByRole('dialog')
  const beweisen = async (code: string) => {
    await frage.getByLabel('6-stelliger Code').fill(code)
    await frage.getByRole('button', { name: 'Weiter' }).click()
  }
  await beweisen('12')
  await sieht(anna, 'Dieser Code stimmt nicht.')
  await beweisen(await gesendet(velun, alte))
  await sieht(anna, /gilt deine bisherige Nummer .* 67/)
  await anna.getByPlaceholder('6-stelliger Code').fill(await gesendet(velun, neue))
  await anna.getByRole('button', { name: 'Bestätigen' }).click()
  await sieht(anna, /Handy bestätigt \(.* 21\)/)
})
