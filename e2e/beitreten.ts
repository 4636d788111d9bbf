import type { Page } from '@playwright/test'

/** By the stand-in for Google, in the window that it opens. */
export async function mitGoogle(page: Page, email: string) {
  const kommt = page.context().waitForEvent('page')
  await page.getByText('Weiter mit Google').click()
  const fenster = await kommt
  await fenster.getByLabel('E-Mail').fill(email)
  await fenster.getByRole('button', { name: 'Weiter' }).click()
}

/** Says what for, and then the end of every form for a full account. */
export async function zusagen(page: Page) {
  await page.getByRole('radio', { name: 'Ich will Menschen treffen' }).click()
  await page.getByRole('radio', { name: 'Frau' }).click()
  await page.getByRole('checkbox').click()
  await page.getByRole('button', { name: 'Konto anlegen' }).click()
}
