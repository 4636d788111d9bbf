import type { Page } from '@playwright/test'
import { ankreuzen } from '../backend/rooms/angekreuzt'
import { expect, netz, sieht, siehtNichtMehr, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
const thema = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })

async function senden(page: Page, text: string) {
  const feld = page.getByLabel('An alle im Raum …')
  await feld.fill(text)
  await feld.press('Enter')
}

test('a member ticks a topic, answers its questions and writes under an alias; another reads what was released', async ({
  fenster,
  velun,
}) => {
  const { rooms, profile } = velun.lager.zustand
  const lea = await fenster('lea', '/raeume')
  await knopf(lea, /^Alle Themen/).click()
  await thema(lea, 'Camping').click()
  await sieht(lea, knopf(lea, /^Camping,/))
  await knopf(lea, /Fragen zu diesem Raum: Camping/).click()
  await lea.getByRole('radio', { name: 'Ganz einfach', exact: true }).click()
  await lea.getByRole('switch', { name: /auf der Karte zeigen/ }).click()
  await knopf(lea, 'Speichern').click()
  await expect(knopf(lea, 'Speichern')).toBeHidden()
  expect(rooms.themen.lea?.camping?.antworten).toEqual({ camping_komfort: { w: 'einfach', s: 'profil' } })

  await knopf(lea, /^Camping,/).click()
  await knopf(lea, 'Anonym mitschreiben').click()
  await senden(lea, 'Wer kennt einen stillen Platz?')
  const nina = await fenster('nina', '/raeume')
  expect(profile.nina?.angaben.region).toBe('Bern')
  await knopf(nina, /^Alle Themen/).click()
  await thema(nina, 'Camping').click()
  await knopf(nina, /^Camping,/).click()
  await knopf(nina, 'Mit Profil mitschreiben').click()
  const frage = nina.getByRole('article').filter({ hasText: 'Wer kennt einen stillen Platz?' })
  await sieht(nina, frage)
  await expect(frage).not.toContainText('Lea')

  await knopf(lea, 'mit Profil zeigen').click()
  await sieht(nina, frage.filter({ hasText: 'Lea' }))
})

test('the first topic that a member ticks stays under their finger', async ({ fenster, velun }) => {
  velun.mitglied('anna')
  const anna = await fenster('anna', '/raeume')
  const chip = thema(anna, 'Feste Beziehung')
  const vorher = await chip.boundingBox()
  await chip.click()
  await expect(knopf(anna, /^Feste Beziehung,/)).toBeAttached()
  // The page moves with the frame that shows the room: until then the browser tells of a place that nobody sees.
  await expect.poll(() => chip.boundingBox()).toEqual(vorher)
})

test('a protected topic asks first, and nothing is sent before every switch is on', async ({
  fenster,
  velun,
}) => {
  const lea = await fenster('lea', '/raeume')
  await knopf(lea, /^Alle Themen/).click()
  const ticks = () => Object.keys(velun.lager.zustand.rooms.themen.lea ?? {})
  for (const [name, raum, ja] of [
    ['Gesundheit', 'gesundheit', [/Ich willige ausdrücklich ein/]],
    ['Business Launch (vertraulich)', 'business_launch', [/Raumregeln gelesen/, /Vertraulichkeit/]],
    ['🔒 Neigungen', 'neigungen', ['Gelesen und verstanden', /mindestens 18/]],
  ] as const) {
    await thema(lea, name).click()
    for (const eine of ja) {
      await expect(knopf(lea, 'Raum öffnen').last()).toBeDisabled()
      await lea.getByRole('switch', { name: eine }).click()
    }
    expect(ticks()).not.toContain(raum)
    await knopf(lea, 'Raum öffnen').last().click()
    await expect(thema(lea, name)).toBeChecked()
    expect(ticks()).toContain(raum)
  }
  await thema(lea, 'Gesundheit').click()
  await siehtNichtMehr(lea, knopf(lea, /^Gesundheit,/))
})

test.describe('a room within a protected topic', () => {
  // That it goes with the topic is so in our back end, which therefore says which ones do.
  test.use({ zugaben: true })

  test('is not lost by a single tap', async ({ fenster, velun: { chat, lager } }) => {
    ankreuzen(lager.zustand, 'lea', 'gesundheit')
    chat(['lea'], { id: 'k_migraene', art: 'gruppe', name: 'Migräne', raum: 'gesundheit' })
    const lea = await fenster('lea', '/raeume')
    await knopf(lea, /^Alle Themen/).click()
    await thema(lea, 'Gesundheit').click()
    await expect(lea.getByRole('alertdialog')).toContainText(
      'gelöscht, weil sonst niemand dabei ist: «Migräne»',
    )
    expect(lager.zustand.chats.chats).toHaveProperty('k_migraene')
    await knopf(lea, 'Verlassen').click()
    await siehtNichtMehr(lea, knopf(lea, /^Gesundheit,/))
  })
})

test('what a member would like to do opens rooms, however quickly they tap, and closes only these again', async ({
  fenster,
  velun,
}) => {
  const raeume = () => Object.keys(velun.lager.zustand.rooms.themen.lea ?? {})
  const lea = await fenster('lea', '/entdecken')
  await knopf(lea, /^Filter/).click()
  await knopf(lea, /^Was möchtest du/).click()
  const vorher = raeume()
  expect(vorher).toContain('konzerte')
  const treffen = lea.getByRole('checkbox', { name: /^Leute treffen/ })
  await treffen.click()
  await netz(lea, 'langsam')
  for (const eines of ['Essen & Kaffee', 'Theater & Kino', 'Gesprächspartner'])
    await thema(lea, eines).click()
  await lea.getByRole('checkbox', { name: 'Kaffee oder Essen' }).click()
  await netz(lea, 'gut')
  const dazu = ['freundschaft', 'essen', 'theater_kino', 'gespraech']
  await expect.poll(raeume).toEqual([...vorher, ...dazu])
  await expect.poll(() => velun.lager.zustand.rooms.wahl.lea?.lust?.art).toBe('kaffee')

  await lea.reload()
  await expect(lea.getByRole('checkbox', { name: 'Kaffee oder Essen' })).toBeChecked()
  await knopf(lea, 'Fertig — los geht’s').click()
  await knopf(lea, /^Filter/).click()
  await thema(lea, 'Gleiche Lust wie ich').click()
  await knopf(lea, 'Fertig').click()
  await sieht(lea, '☕ Kaffee oder Essen')
  await expect(knopf(lea, /^Was möchtest du/)).toBeHidden()

  await lea.getByRole('tab', { name: 'Räume' }).click()
  await knopf(lea, 'Was möchtest du?').click()
  await lea.getByRole('checkbox', { name: 'Kaffee oder Essen' }).click()
  await treffen.click()
  await expect.poll(raeume).toEqual(vorher)
  await knopf(lea, 'Fertig — los geht’s').click()
  await sieht(lea, knopf(lea, /^Filter: Vorschläge/))
  // The same tabs as before, not others above them.
  await expect(lea.locator('[role=tab]', { hasText: 'Räume' })).toHaveCount(1)
})
