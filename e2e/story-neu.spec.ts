import type { Page } from '@playwright/test'
import { foto } from './foto'
import { expect, netz, sieht, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

async function waehlen(page: Page, ...farben: string[]) {
  const dialog = page.waitForEvent('filechooser')
  await knopf(page, 'Aus der Galerie').click()
  await (await dialog).setFiles(await Promise.all(farben.map(foto)))
}

test('a series on a line that breaks arrives whole; who has left finds at their own ring what was refused', async ({
  fenster,
  velun,
}) => {
  const alte = Object.values(velun.lager.zustand.stories.stories)[0]
  if (!alte) throw new Error('no demo stories')
  const gestern = {
    ...alte,
    von: 'lea',
    overlay: { beschriftung: 'Gestern Abend' },
    gesehen: { mia: { at: 1, zeigen: true } },
  }
  velun.lager.zustand.stories.stories = { gestern }
  const page = await fenster('lea', '/story-neu')
  // The review refuses what is all in red.
  await waehlen(page, '#2e6f95', '#ff0000', '#27ae60')
  await knopf(page, 'Text').click()
  await page.getByRole('textbox', { name: 'Schreib etwas …' }).fill('Hallo vom See')
  await knopf(page, 'Fertig').click()
  await page.getByLabel('Bildunterschrift').fill('Heute früh')
  await page.getByRole('radio', { name: 'Meine Freunde' }).click()

  let rufe = 0
  await page.route('**/me/stories', async (ruf) => {
    if (ruf.request().method() !== 'POST' || ++rufe !== 2) return ruf.continue()
    await netz(page, 'weg')
    return ruf.abort()
  })
  await knopf(page, '3 Stories teilen').click()
  await sieht(page, /^Story 2 von 3/)
  await sieht(page, /Keine Verbindung/)

  // The app ends, and starts again somewhere else.
  await netz(page, 'gut')
  await page.goto(`${velun.adresse}/entdecken`)
  const filter = knopf(page, /^Filter: .*Deine Story: abgelehnt/)
  await sieht(page, filter)
  await filter.click()
  await page.getByRole('button', { name: /^(Deine Story.*|abgelehnt.*Deine Story)$/ }).click()
  await expect(
    page.getByText(/^3 Stories geteilt: 2 online, 0 in Prüfung, 1 abgelehnt\.\s+Story 2: abgelehnt — /),
  ).toBeVisible()
  // Among all that run, the member gets to see what they have just posted.
  await expect(page.getByText('Heute früh').first()).toBeVisible()
  const meine = Object.values(velun.lager.zustand.stories.stories).filter(
    ({ von, serie }) => von === 'lea' && serie,
  )
  expect(meine.map(({ stand, folge = 0, fuer }) => [folge, stand, fuer])).toEqual([
    [0, 'approved', 'freunde'],
    [1, 'rejected', 'freunde'],
    [2, 'approved', 'freunde'],
  ])

  const mia = await fenster('mia', '/story/lea')
  await expect(mia.getByText('Hallo vom See').first()).toBeVisible()
  await expect(mia.getByText('Heute früh').first()).toBeVisible()
})
