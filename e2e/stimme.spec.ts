import type { Page } from '@playwright/test'
import { expect, halten, netz, sieht, siehtNichtMehr, spaeter, test } from './velun'

const aufnehmen = (page: Page) => page.getByRole('button', { name: 'Sprachnachricht aufnehmen' })
const senden = (page: Page) => page.getByRole('button', { name: 'Sprachnachricht senden' })
const stimmen = (page: Page) => page.getByRole('button', { name: /^Sprachnachricht \d/ })

/** The browser's own microphone beeps; a busy one begins late, so its own count tells that there is enough. */
const genug = (page: Page) => sieht(page, /(^| )0:(0[2-9]|[1-5]\d)$/)

async function sprechen(page: Page) {
  await aufnehmen(page).click()
  await expect(senden(page)).toBeVisible()
}

test('a voice message waits for the line, answers what was quoted and plays at 1,5×', async ({
  velun,
  zuZweit,
}) => {
  velun.gespraech(['anna', 'ben'], 'Wo bist du?')
  const [annas, bens] = await zuZweit('anna', 'ben')
  await halten(bens, bens.getByText('Wo bist du?'))
  await bens.getByRole('button', { name: 'Antworten' }).click()
  await netz(bens, 'weg')
  await sprechen(bens)
  await genug(bens)
  // The second tap begins no other one.
  await senden(bens).dblclick()
  await expect(stimmen(bens)).toHaveCount(1)
  await expect(aufnehmen(bens)).toBeVisible()
  await netz(bens, 'gut')
  await sieht(annas, stimmen(annas))
  await expect(annas.getByText('Wo bist du?')).toHaveCount(2)
  await annas.getByRole('button', { name: 'Abspieltempo 1×' }).click()
  const link = annas.waitForResponse(/chatmedien\/.*schluessel/)
  await stimmen(annas).click()
  expect((await link).headers()['content-type']).toBe('audio/mpeg')
  await expect(annas.getByRole('button', { name: 'Abspieltempo 1,5×' })).toBeVisible()
})

test('nothing is sent of a word too short, nor of what was being said when the member left', async ({
  velun,
  fenster,
}) => {
  const { id, nachrichten } = velun.gespraech(['anna', 'ben'], 'Hoi')
  const page = await fenster('ben')
  const oeffnen = () => page.getByRole('button', { name: /^Anna/ }).first().click()
  await oeffnen()
  await sprechen(page)
  await senden(page).click()
  await sieht(page, 'Halte länger — mindestens eine Sekunde.')
  await sprechen(page)
  await genug(page)
  await page.goBack()
  await oeffnen()
  await expect(aufnehmen(page)).toBeVisible()
  await spaeter(page)
  expect(velun.lager.zustand.chats.chats[id]?.nachrichten).toHaveLength(nachrichten.length)
})

test('in simple mode two large buttons speak and send', async ({ velun, fenster }) => {
  velun.mitglied('ruth', { konto: { einfache_ansicht: true } })
  velun.gespraech(['anna', 'ruth'], 'Hoi Ruth')
  const page = await fenster('ruth', '/chat/anna-ruth')
  await page.getByRole('button', { name: /^Sprachnachricht aufnehmen/ }).click()
  await expect(page.getByRole('button', { name: 'Verwerfen' })).toBeVisible()
  await genug(page)
  await page.getByRole('button', { name: 'Senden', exact: true }).first().click()
  await expect(stimmen(page)).toHaveCount(1)

  // Held, it records for as long, and sends by itself.
  await spaeter(page, 1000)
  await page.getByRole('button', { name: /^Sprachnachricht aufnehmen/ }).hover()
  await page.mouse.down()
  await spaeter(page, 400)
  await expect(page.getByRole('button', { name: 'Verwerfen' })).toBeVisible()
  await genug(page)
  await page.mouse.up()
  await spaeter(page, 200)
  await expect(stimmen(page)).toHaveCount(2)
})

test.describe('documents', () => {
  // The contract has them read alone.
  test.use({ zugaben: true })

  test('a document leaves a browser, and reaches the other side as a download', async ({
    velun,
    zuZweit,
  }) => {
    velun.gespraech(['anna', 'ben'], 'Hoi')
    const [annas, bens] = await zuZweit('anna', 'ben')
    const waehlen = async (name: string, inhalt: string) => {
      await annas.getByRole('button', { name: 'Mehr senden' }).click()
      const wahl = annas.waitForEvent('filechooser')
      await annas.getByRole('button', { name: 'Dokument', exact: true }).click()
      await (await wahl).setFiles({
        name,
        mimeType: 'application/pdf',
        buffer: Buffer.from(inhalt, 'latin1'),
      })
    }
    await waehlen('Programm.pdf', 'MZ\x90\x00')
    await sieht(annas, /Senden kannst du PDF/)
    await annas.getByRole('button', { name: 'Verwerfen' }).click()
    await siehtNichtMehr(annas, 'Programm.pdf')
    await waehlen('Menü.pdf', '%PDF-1.7')
    await sieht(bens, 'Menü.pdf')
    const datei = bens.waitForEvent('download')
    await bens.getByRole('button', { name: 'Herunterladen' }).click()
    expect((await datei).suggestedFilename()).toBe('Menü.pdf')
  })
})

test('a poll, a live share and vanishing words on both sides', async ({ velun, zuZweit }) => {
  velun.gespraech(['anna', 'ben'], 'Hoi')
  const [annas, bens] = await zuZweit('anna', 'ben')
  const plus = async (was: string) => {
    await annas.getByRole('button', { name: 'Mehr senden' }).click()
    await annas.getByRole('button', { name: was, exact: true }).click()
  }
  await plus('Umfrage')
  await annas.getByPlaceholder('Frage').fill('Wohin?')
  await annas.getByPlaceholder('Antwort 1').fill('Aare')
  await annas.getByPlaceholder('Antwort 2').fill('See')
  await annas.getByRole('button', { name: 'Umfrage senden' }).click()
  await sieht(bens, 'Wohin?')
  await bens.getByRole('radio', { name: 'See' }).click()
  await sieht(annas, '100 %')

  await annas.context().grantPermissions(['geolocation'])
  await annas.context().setGeolocation({ latitude: 46.95, longitude: 7.44, accuracy: 10 })
  await plus('Live-Standort')
  await annas.getByRole('radio', { name: '15 Minuten' }).click()
  await annas.getByRole('button', { name: 'Live-Standort teilen' }).last().click()
  await sieht(bens, /^bis /)
  await annas.context().setGeolocation({ latitude: 46.96, longitude: 7.45, accuracy: 10 })
  await expect(async () => {
    await spaeter(annas, 30_000)
    expect(Object.values(velun.lager.zustand.map.live)).toMatchObject([{ lat: 46.96 }])
  }).toPass()
  await annas.getByRole('button', { name: 'Beenden' }).click()
  await sieht(bens, 'Live-Standort beendet')

  await plus('Selbstlöschend')
  await annas.getByRole('button', { name: '24 Stunden' }).click()
  await sieht(bens, /Anna hat selbstlöschende Nachrichten eingeschaltet/)
  await bens.getByPlaceholder(/^Schreib/).fill('Bleibt nicht')
  await bens.getByRole('button', { name: 'Senden', exact: true }).click()
  await sieht(annas, 'Bleibt nicht')
  const chat = velun.lager.zustand.chats.chats['anna-ben']
  // A day later.
  for (const nachricht of chat?.nachrichten ?? []) if (nachricht.verschwindet) nachricht.verschwindet = 1
  if (chat) chat.verschwindet = 1
  await siehtNichtMehr(annas, 'Bleibt nicht')
  await siehtNichtMehr(bens, 'Bleibt nicht')
})
