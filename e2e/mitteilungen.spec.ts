import type { Page } from '@playwright/test'
import { beginnen, rufen } from '../backend/calls/gruppe/gruppenanruf'
import { finden } from '../backend/finden'
import { bitten } from '../backend/friends/freundschaft'
import { MUSTER } from '../backend/saat/hinweise'
import { uhrStellen } from '../backend/uhr'
import type { ServerHinweis } from '../src/mitteilungen/typen'
import { chatWeg, einzeln, expect, netz, sieht, siehtNichtMehr, test } from './velun'

// At night nothing but calls would come.
test.beforeEach(() => uhrStellen(Date.parse('2030-01-14T12:00:00+01:00') - Date.now()))
test.afterEach(() => uhrStellen(0))

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
const meldung = (page: Page) => knopf(page, /^VELUN: \w+: /)

const RAEUME = {
  art: 'info',
  neuheit: true,
  titel: 'Räume für dich',
  text: 'Worüber möchtest du reden?',
  auswahl: {
    optionen: [{ raum: 'sport', text: 'Sport' }],
    url: '/me/raumwahl',
    nein: 'Nein, danke',
    spaeter_url: '/me/raumwahl/spaeter',
    spaeter: 'Später fragen',
  },
} as const satisfies Omit<ServerHinweis, 'id'>

async function schreiben(page: Page, text: string) {
  await page.getByLabel(/^Schreib /).fill(text)
  await page.keyboard.press('Enter')
}

// What reaches a browser is an addition: a phone has the push service for it.
test.describe('in a browser', () => {
  test.use({ zugaben: true })

  test('a message finds the other wherever they are: answered there, and a tap leads to it', async ({
    velun,
    fenster,
  }) => {
    velun.gespraech(['anna', 'ben'], 'Hoi')
    const anna = await fenster('anna', '/konto')
    await sieht(anna, 'Erscheinungsbild')
    const ben = await fenster('ben', chatWeg(velun, 'ben', 'anna'))

    await schreiben(ben, 'Kommst du an den See?')
    await sieht(anna, meldung(anna))
    await knopf(anna, 'Antworten').click()
    await netz(anna, 'weg')
    await anna.getByRole('textbox', { name: 'Nachricht' }).fill('Um acht!')
    await knopf(anna, 'Senden').click()
    await netz(anna, 'gut')
    await sieht(ben, 'Um acht!')

    await schreiben(ben, 'Super.')
    await sieht(anna, meldung(anna))
    await meldung(anna).click()
    await sieht(anna, 'Super.')
    await expect(anna.getByText('Um acht!')).toHaveCount(1)
    // Here a banner would only be in the way.
    await schreiben(ben, 'Bis dann')
    await sieht(anna, 'Bis dann')
    await expect(meldung(anna)).toBeHidden()
  })

  test('a request for friendship stands under the bell until it is read; what is switched off stays silent', async ({
    velun,
    fenster,
  }) => {
    velun.gespraech(['anna', 'ben'], 'Hoi')
    const anna = await fenster('anna', '/push-einstellungen')
    const schalter = anna.getByRole('switch', { name: 'Benachrichtigungen für Nachrichten' })
    await schalter.click()
    await expect(schalter).not.toBeChecked()
    const ben = await fenster('ben', chatWeg(velun, 'ben', 'anna'))
    await schreiben(ben, 'Siehst du das?')
    await sieht(ben, 'Siehst du das?')

    bitten(velun.lager.zustand, velun.mitglied('ben'), 'anna')
    await sieht(anna, knopf(anna, /^VELUN: .+ möchte mit dir befreundet sein/))
    await expect(meldung(anna)).toBeHidden()
    await anna.goto(`${velun.adresse}/benachrichtigungen`)
    await sieht(anna, 'Jemand möchte mit dir befreundet sein.')
    await knopf(anna, 'Alle gelesen').click()
    await siehtNichtMehr(anna, knopf(anna, 'Alle gelesen'))
    await anna.getByText('Jemand möchte mit dir befreundet sein.').click()
    await expect(anna).toHaveURL(/freunde/)
  })

  test('a call of several can be declined where it is announced', async ({ velun, fenster }) => {
    const { zustand } = velun.lager
    velun.gespraech(['anna', 'ben'], 'Hoi')
    const anna = await fenster('anna', '/konto')
    await sieht(anna, 'Erscheinungsbild')
    const anruf = beginnen(zustand, velun.mitglied('ben'), { video: false })
    rufen(zustand, anruf, velun.mitglied('ben'), ['anna'])
    await sieht(anna, knopf(anna, 'Ablehnen'))
    await knopf(anna, 'Ablehnen').click()
    await expect.poll(() => zustand.calls.gruppenanrufe[anruf.id]?.leute.anna?.status).toBe('abgelehnt')
    await expect(anna).toHaveURL(/konto/)
  })
})

test('new terms wait for a yes that arrives; what must be read comes back until it is', async ({
  velun,
  fenster,
}) => {
  const { alle } = velun.lager.zustand.hinweise
  const stellen = (was: string) => {
    alle[was] = { hinweis: finden(MUSTER, was), fuer: 'anna' }
  }
  velun.gespraech(['anna', 'ben'], 'Hoi')
  stellen('Neue AGB')
  const anna = await fenster('anna', '/matches')
  const [agb, pflicht] = ['Unsere AGB haben sich geändert', 'Bitte prüf deine Nummer']
  await sieht(anna, agb)
  await expect(knopf(anna, 'Akzeptieren')).toBeDisabled()
  await expect(knopf(anna, 'Schliessen')).toBeHidden()
  await anna.getByRole('switch', { name: /akzeptiere sie/ }).click()
  await netz(anna, 'weg')
  await knopf(anna, 'Akzeptieren').click()
  await sieht(anna, /^Keine Verbindung/)
  await knopf(anna, 'Schliessen').click()
  await siehtNichtMehr(anna, agb)
  await netz(anna, 'gut')
  await anna.reload()
  await sieht(anna, agb)
  await anna.getByRole('switch', { name: /akzeptiere sie/ }).click()
  await knopf(anna, 'Akzeptieren').click()
  await siehtNichtMehr(anna, agb)

  stellen('Pflichthinweis')
  await anna.reload()
  await sieht(anna, pflicht)
  await knopf(anna, 'Schliessen').click()
  await siehtNichtMehr(anna, pflicht)
  await anna.reload()
  await sieht(anna, pflicht)
  await knopf(anna, 'Gelesen').click()
  await siehtNichtMehr(anna, pflicht)
  await anna.reload()
  await sieht(anna, 'Hoi')
  await expect(anna.getByText(pflicht)).toBeHidden()
  await expect(anna.getByText(agb)).toBeHidden()
})

test('a prompt shows once, on the tab where the member has gone; rooms they don’t want are not offered again', async ({
  velun,
  fenster,
}) => {
  const { alle } = velun.lager.zustand.hinweise
  alle.anstoss = { hinweis: finden(MUSTER, 'Anstoss'), fuer: 'anna' }
  velun.gespraech(['anna', 'ben'], 'Hoi')
  const anna = await fenster('anna', '/konto')
  await sieht(anna, 'Erscheinungsbild')
  let los = () => {}
  const warten = new Promise<void>((fertig) => {
    los = fertig
  })
  await einzeln(anna)
  await anna.route('**/me/hinweise', async (ruf) => {
    await warten
    await ruf.continue()
  })
  await anna.goto(`${velun.adresse}/entdecken`)
  await anna.getByRole('tab', { name: /^Chats/ }).click()
  await sieht(anna, 'Hoi')
  los()
  const prompt = anna.getByRole('heading', { name: 'Wer passt zu dir?' })
  await sieht(anna, prompt)
  await expect(prompt).toHaveCount(1)
  await knopf(anna, 'Schliessen').click()
  await siehtNichtMehr(anna, prompt)

  alle.raeume = { hinweis: RAEUME, fuer: 'anna' }
  await anna.goto(`${velun.adresse}/entdecken`)
  await sieht(anna, knopf(anna, 'Später fragen'))
  await expect(prompt).toBeHidden()
  await knopf(anna, 'Nein, danke').click()
  await expect.poll(() => velun.lager.zustand.hinweise.beantwortet.anna).toHaveProperty('raeume')
})

test('when a screen breaks, the member starts anew, or signs out even without a connection', async ({
  velun,
  fenster,
}) => {
  velun.gespraech(['anna', 'ben'], 'Hoi')
  const anna = await fenster('anna', '/matches')
  await sieht(anna, 'Hoi')
  const kaputt = { json: { chats: [{ id: 'x', name: {} }], anfragen: [] } }
  await einzeln(anna)
  await anna.route('**/me/posteingang', (ruf) => ruf.fulfill(kaputt))
  await anna.reload()
  // Moving the clock would give the report up.
  await expect(anna.getByText('Etwas ist schiefgelaufen')).toBeVisible({ timeout: 15_000 })
  await expect.poll(() => Object.values(velun.lager.zustand.shell.berichte)).toHaveLength(1)
  await expect(anna.getByText(/dem Team gemeldet/)).toBeVisible()
  expect(Object.values(velun.lager.zustand.shell.berichte)[0]).toMatchObject({
    art: 'render',
    pfad: '(tabs)/matches',
  })
  await anna.unroute('**/me/posteingang')
  await knopf(anna, 'Neu laden').click()
  await sieht(anna, 'Hoi')

  await anna.route('**/app/fehler', (ruf) => ruf.abort())
  await anna.route('**/me/posteingang', (ruf) => ruf.fulfill(kaputt))
  await sieht(anna, /Fehler bemerkt\. Lade/)
  velun.stoppen()
  await knopf(anna, 'Abmelden').click()
  await expect(anna.getByLabel('Handynummer')).toBeVisible()
})
