import type { Page } from '@playwright/test'
import { ankreuzen } from '../backend/rooms/angekreuzt'
import { foto } from './foto'
import type { Velun } from './starten'
import { anmelden, expect, sieht, spaeter, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

/** They live in Lucerne and like to hike. */
function wandernde({ mitglied, lager }: Velun, ...wer: string[]) {
  for (const id of wer) {
    mitglied(id, { geburtsdatum: '1990-01-01' })
    ankreuzen(lager.zustand, id, 'wandern')
    Object.assign(lager.zustand.profile[id] ?? {}, {
      standort: { wo: { lat: 47.05, lon: 8.3 }, radius_km: 50 },
    })
  }
}

test('an idea becomes an invitation: somebody of the topic hears of it, asks, and is let in', async ({
  velun,
  fenster,
}) => {
  wandernde(velun, 'anna', 'ben')
  for (const id of Object.keys(velun.lager.zustand.experiences.erlebnisse))
    delete velun.lager.zustand.experiences.erlebnisse[id]

  const anna = await fenster('anna', '/erlebnis-neu')
  await anna.getByRole('radio', { name: 'Wandern' }).click()
  await knopf(anna, 'Weiter').click()
  await anna.getByLabel('Titel').fill('Wer kommt mit an den See?')
  await anna
    .getByRole('radio', { name: /\d\d\.\d\d/ })
    .nth(2)
    .click()
  await knopf(anna, 'Weiter').click()
  await anna.getByLabel('Treffpunkt').fill('Luzern Bahnhof')
  await knopf(anna, '«Luzern Bahnhof» so übernehmen').click()
  await expect(knopf(anna, 'Weiter')).toBeDisabled()
  await anna.getByRole('switch', { name: /öffentlicher Ort/ }).click()
  await knopf(anna, 'Weiter').click()
  // A browser's own way back goes one step back, and loses nothing.
  await anna.goBack()
  await expect(anna.getByRole('switch', { name: /öffentlicher Ort/ })).toBeChecked()
  await knopf(anna, 'Weiter').click()
  await anna.getByRole('switch', { name: /Verstanden/ }).click()
  await knopf(anna, 'Event veröffentlichen').click()
  await expect(anna.getByText('Noch niemand.', { exact: true })).toBeVisible()

  const ben = await fenster('ben', '/benachrichtigungen')
  await ben.getByText('In deiner Nähe plant jemand etwas: Wer kommt mit an den See?').click()
  await knopf(ben, 'Mitmachen anfragen').click()
  await expect(ben.getByText(/^Anfrage gesendet/)).toBeVisible()

  await anna.reload()
  await knopf(anna, 'Annehmen').click()
  await expect(anna.getByText('2 von 8 Plätzen')).toBeVisible()
  await ben.goto(`${velun.adresse}/matches`)
  // The row of those who go leads to their talk, which others answer.
  await ben.getByRole('button', { name: /^Wer kommt mit an den See/ }).click()
  await ben.getByLabel('An alle beim Event …').fill('Ich bringe Kuchen')
  await knopf(ben, 'Senden').click()
  await anna.getByRole('tab', { name: 'Chat' }).click()
  await sieht(anna, 'Ich bringe Kuchen')
  await expect(anna.getByText('Ben', { exact: true })).toBeHidden()
  await ben.getByRole('tab', { name: 'Übersicht' }).click()
  await expect(ben.getByText('du bist dabei')).toBeVisible()
  await knopf(ben, 'Doch nicht dabei').click()
  await expect(knopf(ben, 'Mitmachen anfragen')).toBeVisible()
})

test('the host’s link leads a stranger in, after signing in and without a question', async ({
  velun,
  page,
}) => {
  wandernde(velun, 'anna')
  velun.mitglied('fremd', { nummer: '+41790000077', geburtsdatum: '1990-01-01' })
  const { erlebnisse } = velun.lager.zustand.experiences
  const see = erlebnisse.aareschwumm
  if (see)
    Object.assign(see, { gastgeber: 'anna', teilnahme: 'anfrage', links: { anna: { code: 'komm-mit' } } })

  await page.goto('/erlebnis?id=aareschwumm&einladung=komm-mit')
  await anmelden(page, velun, '+41790000077', /erlebnis/)
  await expect(page.getByText('Anna hat dich eingeladen.')).toBeVisible()
  await knopf(page, 'Einladung annehmen').click()
  await sieht(page, 'Du bist dabei!')
  await expect(page.getByText('Mit dabei: Noah, Chiara')).toBeVisible()
})

test('a table for all, and afterwards photos that nobody is in against their will', async ({
  velun,
  fenster,
}) => {
  const { aareschwumm: schwumm } = velun.lager.zustand.experiences.erlebnisse
  if (!schwumm) throw new Error('The demo has it.')
  const [lea, noah] = (await Promise.all(
    ['lea', 'noah'].map((wer) => fenster(wer, '/erlebnis/aareschwumm')),
  )) as [Page, Page]
  const tisch = noah.getByRole('radio', { name: /Tisch/ }).last()
  await expect(async () => {
    await knopf(noah, 'Reservieren').click()
    await expect(tisch).toBeVisible({ timeout: 3000 })
  }).toPass()
  await tisch.click()
  await knopf(noah, 'Tisch reservieren').click()
  await expect(noah.getByText(/^Gesendet — alle hier/)).toBeVisible()
  await lea.reload()
  await expect(lea.getByText(/3 Personen$/)).toBeVisible()
  await knopf(noah, /Ich fahre/)
    .or(noah.getByRole('radio', { name: /Ich fahre/ }))
    .click()
  await noah.getByLabel(/^Ab wo/).fill('Bern Bahnhof')
  await knopf(noah, 'Eintragen').click()
  await expect(noah.getByText(/Noah fährt ab Bern Bahnhof/)).toBeVisible()

  const ende = Date.now() - 60_000
  Object.assign(schwumm, { start: ende - 3_600_000, ende })
  await lea.reload()
  const wahl = lea.waitForEvent('filechooser')
  await knopf(lea, 'Fotos dazulegen').click()
  await (await wahl).setFiles([await foto('#2e6f95'), await foto('#ff0000')])
  await expect(lea.getByText('Foto 2: Dieses Foto geht nicht ins Album.')).toBeVisible()
  await noah.reload()
  await knopf(noah, 'Foto').click()
  await knopf(noah, 'Ich bin drauf — nicht zeigen').click()
  await expect(knopf(noah, 'Von dir verborgen — wieder zeigen')).toBeVisible()
  await lea.reload()
  await expect(lea.getByText('🙈')).toBeVisible()
  await knopf(noah, 'Von dir verborgen — wieder zeigen').click()
  await expect(knopf(noah, 'Foto')).toBeVisible()
})

test('on the day of a tour its page shows the others who is on the way, until it is closed', async ({
  velun,
  fenster,
}) => {
  const { aareschwumm: schwumm } = velun.lager.zustand.experiences.erlebnisse
  Object.assign(schwumm ?? {}, { start: Date.now() + 600_000, ende: Date.now() + 7_200_000 })
  const noah = await fenster('noah', '/erlebnis/aareschwumm')
  const browser = noah.context()
  await browser.grantPermissions(['geolocation'], { origin: velun.backend })
  await browser.setGeolocation({ latitude: 46.935, longitude: 7.45 })
  const neu = browser.waitForEvent('page')
  await knopf(noah, 'Karte öffnen').click()
  const karte = await neu
  await expect(karte.getByRole('heading', { name: 'Aareschwumm ab Eichholz' })).toBeVisible()
  await knopf(karte, 'Live-Standort teilen').click()
  await expect(karte.locator('svg text.name')).toHaveText('Noah')

  const lea = await fenster('lea', '/erlebnis/aareschwumm')
  await expect(lea.getByText(/^• Noah/)).toBeVisible()
  // While he rests his phone has no new place to tell; nobody loses him for that.
  const [seiner] = Object.values(velun.lager.zustand.tour.standorte)
  delete seiner?.punkt
  await spaeter(karte)
  await expect.poll(() => Object.values(velun.lager.zustand.tour.standorte)[0]?.punkt).toBeDefined()
  await karte.close({ runBeforeUnload: true })
  await sieht(lea, '0 teilen gerade')
})

/** Noah swims there, with a safety net; answers with what ends the swim. */
function schwimmend({ lager }: Velun): () => void {
  const { aareschwumm: schwumm } = lager.zustand.experiences.erlebnisse
  const bis = (ende: number) => Object.assign(schwumm ?? {}, { start: Date.now() - 7_200_000, ende })
  bis(Date.now() + 3_600_000)
  Object.assign(schwumm ?? {}, { sicher: { noah: { an: true, mail: false, email: '' } } })
  return () => bis(Date.now() - 1000)
}

test('whoever leaves on the way is asked first, and on the way home whether they have arrived', async ({
  velun,
  fenster,
}) => {
  const enden = schwimmend(velun)
  const noah = await fenster('noah', '/erlebnis/aareschwumm')
  await knopf(noah, 'Doch nicht dabei').click()
  await expect(noah.getByText(/deine Fotos im Album werden gelöscht/)).toBeVisible()
  await knopf(noah, 'Abbrechen').click()
  await knopf(noah, /Ich bin gut angekommen/).click()
  await knopf(noah, 'Noch nicht').click()

  enden()
  await noah.reload()
  await expect(knopf(noah, /Ich bin gut angekommen/)).toBeInViewport()
  await knopf(noah, /Ich bin gut angekommen/).click()
  await sieht(noah, 'Bestätigt — gut angekommen.')
  await expect(knopf(noah, /Ich bin gut angekommen/)).toBeHidden()
})

test.describe('the notice after a meeting', () => {
  // In a browser it comes from our back end alone.
  test.use({ zugaben: true })

  test('it leads straight to its question, also from the talk', async ({ velun, fenster }) => {
    const enden = schwimmend(velun)
    const noah = await fenster('noah', '/erlebnis/aareschwumm')
    // By then the browser has asked once: what came before is no news to it.
    await noah.getByRole('tab', { name: 'Chat' }).click()
    await expect(noah.getByLabel('An alle beim Event …')).toBeVisible()
    enden()
    const banner = noah.getByRole('button', { name: /^VELUN: Gut angekommen/ })
    await sieht(noah, banner)
    await banner.click()
    await expect(knopf(noah, /Ich bin gut angekommen/)).toBeInViewport()
  })
})
