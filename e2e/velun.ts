import { type Browser, test as basis, expect, type Page } from '@playwright/test'
import { type Velun, velunStarten } from './starten'

export const test = basis.extend<{ velun: Velun }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures from this pattern.
  velun: async ({}, benutzen, { workerIndex, parallelIndex }) => {
    const velun = await velunStarten(8400 + ((workerIndex * 8 + parallelIndex) % 500) * 2)
    await benutzen(velun)
    await velun.beenden()
  },
  baseURL: ({ velun }, benutzen) => benutzen(velun.adresse),
})

/** The code last sent to this number or address. */
export const code = ({ lager }: Velun, an: string) =>
  lager.zustand.auth.ausgang.find((sendung) => sendung.an === an)?.code ?? ''

/** Signs the page in as the demo member with this number, from the first screen on. */
export async function anmelden(page: Page, velun: Velun, nummer: string): Promise<void> {
  await page.getByLabel('Handynummer').fill(nummer)
  await page.getByRole('button', { name: 'Code senden' }).click()
  await page.getByLabel('6-stelliger Code').fill(await gesendet(velun, nummer))
  await expect(page).toHaveURL(/matches/)
}

/** A window of its own for a member, at this address. */
export async function fenster(browser: Browser, velun: Velun, nummer: string, weg: string): Promise<Page> {
  const page = await (await browser.newContext()).newPage()
  await page.goto(velun.adresse)
  await anmelden(page, velun, nummer)
  await page.goto(velun.adresse + weg)
  return page
}

export async function gesendet(velun: Velun, nummer: string): Promise<string> {
  await expect.poll(() => code(velun, nummer)).toHaveLength(6)
  return code(velun, nummer)
}

export { expect }
