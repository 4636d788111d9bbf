import { expect, sieht, test } from './velun'

test('a button opens what it names on another screen, and whoever comes back there finds it shut', async ({
  velun,
  fenster,
}) => {
  velun.mitglied('anna')
  const page = await fenster('anna', '/entdecken')
  const galerie = page.getByRole('button', { name: 'Aus der Galerie' })
  await page.getByRole('button', { name: 'Foto hochladen' }).click()
  await sieht(page, galerie)
  await page.getByRole('button', { name: 'Abbrechen' }).click()
  await page.reload()
  await expect(page.getByRole('heading', { name: 'Dein Profil' })).toBeVisible()
  await expect(galerie).toBeHidden()

  await page.goto(`${velun.adresse}/freunde`)
  await page.getByRole('button', { name: 'Mein @Name & QR' }).click()
  await expect(page.getByRole('button', { name: 'QR-Code', exact: true })).toBeInViewport()
  await page.reload()
  await expect(page.getByRole('heading', { name: 'Dein @Name' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'QR-Code', exact: true })).toBeHidden()
})
