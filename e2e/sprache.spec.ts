import type { Page } from '@playwright/test'
import { expect, falten, test } from './velun'

async function waehlen(page: Page, von: string, nach: string) {
  await page.getByRole('button', { name: `: ${von}` }).click()
  await page.getByRole('radio', { name: nach }).click()
}

/** Holds the French texts back until the returned function is called. */
async function langsameLeitung(page: Page): Promise<() => void> {
  let freigeben = () => {}
  const frei = new Promise<void>((fertig) => {
    freigeben = fertig
  })
  await page.route(/\/fr-\w+\.js/, async (weg) => {
    await frei
    await weg.continue()
  })
  return freigeben
}

test('on a slow line a new language comes as a whole, to every open tab', async ({ fenster }) => {
  const page = await fenster('lea')
  const freigeben = await langsameLeitung(page)
  const reiter = page.getByRole('tab')
  const profil = (name: string) => page.getByRole('heading', { name })
  await reiter.filter({ hasText: 'Ich' }).click()
  await page.getByRole('button', { name: 'Mein Konto' }).first().click()

  await falten(page, 'Sprache')
  await waehlen(page, 'Deutsch', 'Français')
  await page.goBack()
  await expect(profil('Dein Profil')).toBeVisible()

  freigeben()
  await expect(profil('Ton profil')).toBeVisible()
  await expect(page.getByText('Quand as-tu du temps ?')).toBeVisible()
  await expect(page.getByText('En semaine, le soir')).toBeVisible()
  await reiter.filter({ hasText: 'Discussions' }).click()
  await expect(page.getByRole('heading', { name: 'Discussions' })).toBeVisible()
})

test('whoever chooses Français and then Deutsch stays in German', async ({ fenster, velun }) => {
  const page = await fenster('lea', '/konto')
  const freigeben = await langsameLeitung(page)
  await falten(page, 'Sprache')
  await waehlen(page, 'Deutsch', 'Français')
  await waehlen(page, 'Français', 'Deutsch')
  const texte = page.waitForResponse(/\/fr-\w+\.js/)
  freigeben()
  await texte
  await expect.poll(() => velun.lager.zustand.mitglieder.lea?.konto.language).toBe('de')
  await expect(page.getByRole('button', { name: 'Sprache: Deutsch' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Abmelden' }).first()).toBeVisible()
})
