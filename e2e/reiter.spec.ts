import { expect, netz, sieht, test } from './velun'

test('the create sheet lies over its tab, and new colours leave tab and way back alone', async ({
  fenster,
  velun,
}) => {
  Object.assign(velun.lager.zustand.mitglieder.lea?.funktionen ?? {}, { stories: true })
  const page = await fenster('lea')
  await page.evaluate(() => localStorage.setItem('velun_thema', 'system'))
  await page.reload()
  const offen = page.getByRole('tab', { selected: true })

  await page.getByRole('tab', { name: 'Ich' }).click()
  await expect(offen).toHaveText(/Ich/)
  await page.getByRole('tab', { name: 'Chats' }).click()
  await expect(offen).toHaveText(/Chats/)
  await page.goBack()
  await expect(offen).toHaveText(/Ich/)

  await page.getByRole('tab', { name: 'Neu erstellen' }).click()
  await expect(page.getByText('Was möchtest du starten?')).toBeVisible()
  await page.goBack()
  await expect(offen).toHaveText(/Ich/)

  await page.getByRole('tab', { name: 'Neu erstellen' }).click()
  await page.getByRole('button', { name: /^Neuer Chat Einem/ }).click()
  await expect(page).toHaveURL(/freunde/)
  await page.emulateMedia({ colorScheme: 'light' })
  await expect(page).toHaveURL(/freunde/)
  await page.goBack()
  await expect(offen).toHaveText(/Ich/)
  await page.goBack()
  await expect(offen).toHaveText(/Chats/)
})

test('simple mode is asked for once; refused by the back end, it goes and the question stays', async ({
  fenster,
  velun,
}) => {
  const page = await fenster('samuel')
  const ja = page.getByRole('button', { name: 'Ja, einfache Ansicht' })
  await expect(ja).toBeVisible()
  velun.stoppen()
  await ja.click()
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Keine Verbindung')
  velun.starten()
  await ja.click()
  await expect(page.getByRole('tab', { name: 'Ich' })).toBeHidden()
  await page.reload()
  await expect(page.getByRole('tab', { name: 'Chats' })).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Ich' })).toBeHidden()
  await expect(ja).toBeHidden()
})

test('without a connection a screen that was never open says that it will come, and comes', async ({
  fenster,
}) => {
  const page = await fenster('lea')
  await expect(page.getByRole('heading', { name: 'Chats' })).toBeVisible()
  await netz(page, 'weg')
  await page.getByRole('tab', { name: 'Ich' }).click()
  await sieht(page, 'Diese Seite braucht noch Verbindung.')
  await netz(page, 'gut')
  await sieht(page, 'Dein Profil')
})
