import type { Page } from '@playwright/test'
import { meinProfil } from '../backend/profile/meinProfil'
import { ankreuzen } from '../backend/rooms/angekreuzt'
import type { Velun } from './starten'
import { expect, sieht, test } from './velun'

/** Two who have a photo, and nobody else around. */
function leute({ mitglied, lager }: Velun, ...ids: string[]) {
  ids.forEach((id, i) => {
    mitglied(id, { geburtsdatum: '1995-05-05', geschlecht: 'frau' })
    const name = `mensch-${i}-0`
    const profil = meinProfil(lager.zustand, id)
    profil.fotos = [{ id: name, datei: name, status: 'approved' }]
    profil.standort = { radius_km: 5, wo: { lat: 46.23, lon: 7.36 } }
  })
}

const karte = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}, 3\\d\\.`) })
const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

async function ziehen(page: Page, dx: number) {
  const kasten = await page.getByText('% Passung').last().boundingBox()
  const y = (kasten?.y ?? 0) + 120
  await page.mouse.move(180, y)
  await page.mouse.down()
  await page.mouse.move(180 + dx / 2, y, { steps: 4 })
  await page.mouse.move(180 + dx, y, { steps: 4 })
  await page.mouse.up()
}

test('a slip is undone, a comment is read, and two who like each other write in one chat', async ({
  velun,
  fenster,
}) => {
  leute(velun, 'anna', 'ben')
  const anna = await fenster('anna', '/entdecken')
  await expect(karte(anna, 'Ben')).toBeVisible()
  await ziehen(anna, 90)
  await expect(karte(anna, 'Ben')).toBeVisible()
  await ziehen(anna, -160)
  await expect(anna.getByText('Magst du sagen, warum?')).toBeVisible()
  await knopf(anna, 'Rückgängig').click()
  await expect(anna.getByText('Magst du sagen, warum?')).toBeHidden()

  await karte(anna, 'Ben').press('Enter')
  await knopf(anna, 'Auf dieses Foto reagieren').click()
  await anna.getByPlaceholder('Schreib etwas Nettes dazu …').fill('Wo ist dieser See?')
  await anna.getByText('Herz und Kommentar senden').click()
  await expect(karte(anna, 'Ben')).toBeHidden()

  const ben = await fenster('ben', '/entdecken')
  await knopf(ben, 'Mag dich · 1').click()
  await expect(ben.getByText('📷 zu deinem Foto: „Wo ist dieser See?“')).toBeVisible()
  await ben.getByText('♥ Auch').click()
  await expect(ben.getByText('Ihr seid verbunden!')).toBeVisible()
  await ben.getByRole('dialog').getByRole('radio').first().click()
  await ben.getByText('Mit diesem Satz schreiben').click()
  await expect(ben.getByText('Wo ist dieser See?')).toBeVisible()
  await knopf(ben, 'Senden').click()

  await anna.goto(ben.url().split('?')[0] ?? '')
  await sieht(anna, anna.getByText('Worauf hättest du diese Woche Lust?'))
})

test('a friend introduces somebody, who then lies on top of the deck', async ({ velun, zuZweit }) => {
  // Lea must not have smokers.
  Object.assign(velun.lager.zustand.profile.celine?.angaben ?? {}, { smoking: 'nein' })
  const [mia, lea] = await zuZweit('mia', 'lea')
  await knopf(mia, 'Mehr').click()
  await mia.getByText('Jemanden empfehlen').click()
  await knopf(mia, 'Céline').click()
  await sieht(lea, lea.getByText('Céline, 3'))
  await knopf(lea, 'Profil ansehen').click()
  await expect(karte(lea, 'Céline')).toBeVisible()
})

test('an event taken back lies on top again, and a business put away never comes back', async ({
  velun,
  fenster,
}) => {
  leute(velun, 'anna')
  velun.mitglied('anna').funktionen = { erlebnisse: true, partner: true }
  ankreuzen(velun.lager.zustand, 'anna', 'freundschaft')
  const { erlebnisse } = velun.lager.zustand.experiences
  const { betriebe } = velun.lager.zustand.partner
  for (const id of Object.keys(erlebnisse))
    if (erlebnisse[id]?.titel !== 'Lesen im Park') delete erlebnisse[id]
  for (const id of Object.keys(betriebe)) if (id !== 'lindenhof') delete betriebe[id]

  const anna = await fenster('anna', '/entdecken')
  await knopf(anna, 'Dabei').click()
  await expect(anna.getByText('Du bist dabei! · Lesen im Park')).toBeVisible()
  await expect(knopf(anna, 'Nicht mehr zeigen')).toBeVisible()
  await anna.getByText('Chats', { exact: true }).click()
  await anna.getByText('Entdecken', { exact: true }).click()
  await knopf(anna, 'Rückgängig').first().click()
  await knopf(anna, 'Merken').click()
  await knopf(anna, 'Nicht mehr zeigen').click()
  await expect(anna.getByText('Café Lindenhof')).toBeHidden()

  await anna.reload()
  await expect(anna.getByText('Das war’s für heute.')).toBeVisible()
})

test('on a low phone the face has the room: choices and who likes the member fold, and the hearts stand still', async ({
  fenster,
}) => {
  const lea = await fenster('lea', '/entdecken')
  await lea.setViewportSize({ width: 360, height: 640 })
  const herz = knopf(lea, 'Gefällt mir')
  const oben = lea.getByRole('button', { name: /Profil ansehen$/ }).last()
  await expect(herz).toBeInViewport({ ratio: 1 })
  await expect.poll(async () => (await oben.boundingBox())?.height).toBeGreaterThan(290)
  const stelle = await herz.boundingBox()

  await knopf(lea, /^Filter: Vorschläge,/).click()
  await lea.getByRole('checkbox', { name: 'Neu', exact: true }).click()
  await knopf(lea, /^Filter: Vorschläge · Neu/).click()
  await knopf(lea, 'Mag dich · 2').click()
  await expect(lea.getByText('♥ Auch').first()).toBeInViewport({ ratio: 1 })
  expect(await herz.boundingBox()).toEqual(stelle)

  // Nor do they move for the question after a no, which covers nobody.
  await knopf(lea, 'Mag dich · 2').click()
  await knopf(lea, 'Nicht für mich').click()
  const frage = lea.getByText('Magst du sagen, warum?')
  await expect(frage).toBeInViewport({ ratio: 1 })
  expect(await herz.boundingBox()).toEqual(stelle)
  const [karte, tafel] = [await oben.boundingBox(), await frage.boundingBox()]
  expect((karte?.y ?? 0) + (karte?.height ?? 0)).toBeLessThanOrEqual(tafel?.y ?? 0)
})

test.describe('the radar', () => {
  // Who is not in the deck just now our back end alone shows by themselves.
  test.use({ zugaben: true })

  test('whoever was looked at on the radar lies on top of the deck, to be answered', async ({ fenster }) => {
    const lea = await fenster('lea', '/entdecken')
    await knopf(lea, 'In deiner Nähe').click()
    const person = lea.getByRole('button', { name: /^\S+, \d+ km$/ }).last()
    const name = ((await person.getAttribute('aria-label')) ?? '').split(',')[0] ?? ''
    await person.click()
    await expect(lea.getByRole('heading', { name: new RegExp(`^${name} `) })).toBeVisible()
    await lea.getByText('‹ Zurück').last().click()
    await expect(karte(lea, name)).toBeVisible()
  })
})
