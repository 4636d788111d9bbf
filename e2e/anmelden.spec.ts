import type { Page } from '@playwright/test'
import { abmelden, anmelden, expect, gesendet, sieht, test } from './velun'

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
  await abmelden(page)
  await expect(zweites.getByLabel('Handynummer')).toBeVisible()
  await expect(zweites.getByText('Respekt.')).toBeHidden()
})

test('a link into the app waits for the sign-in, and whoever signs out leaves none behind', async ({
  page,
  velun,
}) => {
  await page.goto('/chat/lea-noah')
  await anmelden(page, velun, LEA, /chat/)
  await expect(page.getByText('Respekt.')).toBeVisible()
  await page.goBack()
  await expect(page).toHaveURL(/matches/)

  await page.goto('/konto')
  await abmelden(page)
  await anmelden(page, velun, LEA)
  await sieht(page, 'Chats')
  await expect(page).toHaveURL(/matches/)
})

test("a friend's link shows a member that friend, signed in or not yet", async ({ page, velun, fenster }) => {
  const da = async (fenster: Page) => {
    await expect(fenster.getByRole('dialog')).toContainText('Noah')
    await expect(fenster.getByLabel('Suchen: Name, @Name, Nummer oder E-Mail')).toHaveValue('/f/NOAH24')
  }
  await da(await fenster('lea', '/f/NOAH24'))
  await page.goto('/f/NOAH24')
  await anmelden(page, velun, LEA)
  await da(page)
})

test.describe('with what this back end adds', () => {
  // Another way to the second code, and a device that is known again.
  test.use({ zugaben: true })

  test('the second code of an account long unused can be had anew, and the way back leads to the number', async ({
    page,
    velun,
  }) => {
    const lea = velun.mitglied('lea')
    lea.konto.email = 'lea@velun.example'
    lea.zuletzt = Date.now() - 400 * 24 * 3600_000
    await page.goto('/')
    const feld = page.getByLabel('6-stelliger Code')
    const bisZumZweiten = async () => {
      await page.getByRole('button', { name: 'Code senden' }).click()
      await feld.fill(await gesendet(velun, LEA))
      await expect(page.getByText('l•••@velun.example')).toBeVisible()
    }
    await page.getByLabel('Handynummer').fill(LEA)
    await bisZumZweiten()
    await page.goBack()
    await expect(page.getByLabel('Handynummer')).toHaveValue(LEA)
    await bisZumZweiten()
    velun.lager.zustand.auth.codes = {}
    await feld.fill(await gesendet(velun, 'lea@velun.example'))
    await expect(page.getByRole('alert')).toContainText('gilt nicht mehr')
    await page.getByRole('button', { name: 'Code nochmals senden' }).click()
    await expect(page.getByText('Neuer Code ist unterwegs.')).toBeVisible()
    await feld.fill(await gesendet(velun, 'lea@velun.example'))
    await expect(page).toHaveURL(/matches/)
  })

  test('a member signs in again on their own phone while somebody behind the same address guesses', async ({
    page,
    velun,
  }) => {
    await page.goto('/')
    await anmelden(page, velun, LEA)
    await page.goto('/konto')
    await abmelden(page)
    await page.getByLabel('Handynummer').fill(LEA)
    await page.getByRole('button', { name: 'Code senden' }).click()
    const richtig = await gesendet(velun, LEA)

    const raten = async () => {
      const code = richtig === '000000' ? '111111' : '000000'
      const body = JSON.stringify({ nummer: LEA, land: 'CH', code })
      return (await fetch(`${velun.backend}/auth/telefon/bestaetigen`, { method: 'POST', body })).status
    }
    const stand: number[] = []
    for (let i = 0; i < 11; i++) stand.push(await raten())
    expect(stand).not.toContain(200)
    await page.getByLabel('6-stelliger Code').fill(richtig)
    await expect(page).toHaveURL(/matches/)
  })
})
