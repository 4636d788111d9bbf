import { anmelden, expect, gesendet, sieht, test } from './velun'

const LEA = '+41791111101'

test('sign in, reload, still in; out when the session ends elsewhere', async ({ page, velun }) => {
  await page.goto('/')
  await anmelden(page, velun, LEA)
  await page.reload()
  await expect(page).toHaveURL(/matches/)

  velun.lager.zustand.auth.sitzungen = {}
  await page.reload()
  await expect(page.getByLabel('Handynummer')).toBeVisible()
})

test('a wrong code stays on its step and says so; the right one then signs in', async ({ page, velun }) => {
  await page.goto('/')
  await page.getByLabel('Handynummer').fill(LEA)
  await page.getByRole('button', { name: 'Code senden' }).click()
  const richtig = await gesendet(velun, LEA)
  const feld = page.getByLabel('6-stelliger Code')
  await feld.fill(richtig === '000000' ? '111111' : '000000')
  await expect(page.getByRole('alert')).toContainText('Dieser Code stimmt nicht.')
  await feld.fill(richtig)
  await expect(page).toHaveURL(/matches/)
})

test('without the back end the member stays in, and the account comes back with it', async ({
  velun,
  fenster,
}) => {
  velun.stoppen()
  const lea = await fenster('lea', '/konto')
  await expect(lea.getByText('Mein Konto')).toBeVisible()
  await expect(lea).toHaveURL(/konto/)
  velun.starten()
  await sieht(lea, 'Lea')
})

test('two windows of a browser are signed in and out together', async ({ page, context, velun }) => {
  const zweites = await context.newPage()
  await page.goto('/')
  await zweites.goto('/')
  await anmelden(page, velun, LEA)
  await expect(zweites).toHaveURL(/matches/)

  await zweites.goto('/chat/lea-noah')
  await expect(zweites.getByText('Respekt.')).toBeVisible()
  await page.goto('/konto')
  await page.getByRole('button', { name: 'Abmelden' }).first().click()
  await expect(zweites.getByLabel('Handynummer')).toBeVisible()
  await expect(zweites.getByText('Respekt.')).toBeHidden()
})

test('signed out, a link into the app ends at the sign-in', async ({ page }) => {
  await page.goto('/chat/lea-noah')
  await expect(page.getByLabel('Handynummer')).toBeVisible()
})

test('a member signs in again on their own phone while somebody behind the same address guesses', async ({
  page,
  velun,
}) => {
  await page.goto('/')
  await anmelden(page, velun, LEA)
  await page.goto('/konto')
  await page.getByRole('button', { name: 'Abmelden' }).first().click()
  await page.getByLabel('Handynummer').fill(LEA)
  await page.getByRole('button', { name: 'Code senden' }).click()
  // Until then the last one sent is that of the first time.
  await expect(page.getByLabel('6-stelliger Code')).toBeVisible()
  const richtig = await gesendet(velun, LEA)

  const raten = async () => {
    const code = richtig === '000000' ? '111111' : '000000'
    const body = JSON.stringify({ nummer: LEA, land: 'CH', code })
    return (await fetch(`${velun.backend}/auth/telefon/bestaetigen`, { method: 'POST', body })).status
  }
  const stand: number[] = []
  for (let i = 0; i < 11; i++) stand.push(await raten())
  expect(stand.at(-1)).toBe(429)
  await page.getByLabel('6-stelliger Code').fill(richtig)
  await expect(page).toHaveURL(/matches/)
})
