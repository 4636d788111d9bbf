import { expect, gesendet, sieht, test } from './velun'

const BENS = '+41791234567'

test('whoever writes without a number confirms it, joins their other account, and what waited goes out', async ({
  velun,
  fenster,
}) => {
  velun.mitglied('anna', { konto: { telefon_bestaetigt: false, email: 'anna@velun.example' } })
  velun.mitglied('ben', { nummer: BENS })
  velun.gespraech(['anna', 'carla'], 'Hoi Carla')
  velun.gespraech(['ben', 'carla'], 'Hier Ben')
  const anna = await fenster('anna', '/chat/anna-carla')
  await anna.getByRole('textbox').fill('Kommst du?')
  await anna.getByRole('button', { name: 'Senden', exact: true }).click()

  await anna.getByLabel('Handynummer').fill(BENS)
  await anna.getByRole('button', { name: 'Code senden' }).click()
  await anna.getByLabel('6-stelliger Code').fill(await gesendet(velun, BENS))
  await anna.getByRole('button', { name: 'Bestätigen' }).click()
  await anna.getByRole('button', { name: 'Ja, zusammenführen' }).click()
  await expect(anna.getByText('Deine Konten sind jetzt eines.')).toBeVisible()
  await anna.getByRole('dialog').getByRole('button', { name: 'OK' }).click()

  const carla = await fenster('carla', '/chat/anna-carla')
  await sieht(carla, 'Kommst du?')
  await sieht(carla, 'Hier Ben')
})

test('where the number is mandatory there is no way around it but out, and a yes leads on', async ({
  velun,
  fenster,
}) => {
  velun.mitglied('anna', { konto: { telefon_bestaetigt: false, handy_pflicht: true } })
  velun.mitglied('ben', { nummer: BENS })
  const anna = await fenster('anna', '/matches', { hell: true })
  await anna.getByLabel('Handynummer').fill(BENS)
  await expect(anna.getByRole('button', { name: 'Schliessen' })).toBeHidden()
  await expect(anna.getByRole('button', { name: 'Abmelden' })).toBeVisible()
  const beweisen = async () => {
    await anna.getByRole('button', { name: 'Code senden' }).click()
    await anna.getByLabel('6-stelliger Code').fill(await gesendet(velun, BENS))
    await anna.getByRole('button', { name: 'Bestätigen' }).click()
  }
  await beweisen()
  await anna.getByRole('button', { name: 'Nein', exact: true }).click()
  await anna.getByRole('dialog').getByRole('button', { name: 'OK' }).click()
  await beweisen()
  await anna.getByRole('button', { name: 'Ja, zusammenführen' }).click()
  await anna.getByRole('dialog').getByRole('button', { name: 'OK' }).click()
  await expect(anna).toHaveURL(/matches/)
})

test('who only chats finds the way to the full account below the chats', async ({ velun, fenster }) => {
  velun.mitglied('jonas', { konto: { nur_chat: true } })
  const jonas = await fenster('jonas', '/matches')
  await jonas.getByRole('button', { name: 'VELUN entdecken' }).click()
  await expect(jonas).toHaveURL(/vervollstaendigen/)
})

test('a new device is let in by the code that the old one shows', async ({ velun, page, fenster }) => {
  velun.mitglied('ben', { nummer: BENS })
  const altes = await fenster('ben', '/matches')
  await page.goto('/')
  await page.getByLabel('Handynummer').fill(BENS)
  await page.getByRole('button', { name: 'Auf meinem anderen Gerät bestätigen' }).click()
  await sieht(altes, 'Neue Anmeldung — bist du das?')
  const code = await altes.getByText(/^\d{3} \d{3}$/).innerText()
  await page.getByLabel(/Oder tipp hier/).fill(code)
  await expect(page).toHaveURL(/matches/)
})
