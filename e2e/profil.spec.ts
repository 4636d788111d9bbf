import type { Page } from '@playwright/test'
import { demobildMalen } from '../backend/saat/demofotos'
import { expect, sieht, test } from './velun'

const FOTO = { name: 'see.jpg', mimeType: 'image/jpeg' }

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

async function fotoWaehlen(page: Page, buffer: Buffer) {
  await knopf(page, 'Foto hinzufügen').click()
  const dialog = page.waitForEvent('filechooser')
  await knopf(page, 'Aus der Galerie').click()
  await (await dialog).setFiles({ ...FOTO, buffer })
}

test('each answer is saved by itself, and quick taps all last', async ({ fenster, velun }) => {
  const { profile } = velun.lager.zustand
  delete profile.mia?.angaben.industry
  Object.assign(profile.mia ?? {}, { standort: { radius_km: 25, wo: { lat: 46.95, lon: 7.45 } } })
  const page = await fenster('mia', '/profil')
  await expect(page.getByText('93%')).toBeVisible()

  await knopf(page, 'Berufsfeld').click()
  await page.getByText('Informatik').click()
  await expect(page.getByText('100%')).toBeVisible()

  await knopf(page, 'Persönlichkeit').click()
  const stufen = page.getByRole('radio', { name: '4', exact: true })
  // Faster than any reply.
  await stufen.evaluateAll((alle) => {
    for (const eine of alle.slice(0, 3)) (eine as HTMLElement).click()
  })
  await expect(page.getByText('Gespeichert.')).toBeVisible()
  await page.reload()
  await knopf(page, 'Persönlichkeit').click()
  for (const i of [0, 1, 2]) await expect(stufen.nth(i)).toBeChecked()
})

test('a photo that got lost on its way arrives after a reload, and leads the others once approved', async ({
  fenster,
  velun,
}) => {
  const fotos = () => velun.lager.zustand.profile.mia?.fotos ?? []
  const page = await fenster('mia', '/profil')

  await fotoWaehlen(page, Buffer.from('Ein Text, der wie ein Bild heisst.'))
  await expect(page.getByRole('alert')).toContainText('kein Bild')
  await knopf(page, 'Verwerfen').click()

  await fotoWaehlen(page, await demobildMalen('demo-0-1'))
  velun.stoppen()
  await knopf(page, 'Übernehmen').click()
  await sieht(page, knopf(page, 'Nochmals'))
  await expect(page.getByRole('alert').first()).toContainText('Keine Verbindung')
  velun.starten()
  await page.reload()
  await sieht(page, knopf(page, 'Foto 4, wird geprüft'))

  expect(fotos()).toHaveLength(4)
  Object.assign(fotos()[3] ?? {}, { status: 'approved' })
  await sieht(page, page.getByRole('button', { name: 'Foto 4', exact: true }))
  await knopf(page, 'Foto 4').click()
  await expect.poll(() => fotos()[0]?.hash).toBeTruthy()
})
