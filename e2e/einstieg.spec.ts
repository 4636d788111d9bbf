import type { Page } from '@playwright/test'
import { expect, hinunter, sieht, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

const karte = (name: string, nummer: string) => `BEGIN:VCARD\nFN:${name}\nTEL:${nummer}\nEND:VCARD\n`

/** Picks this contact file where the page asks for one. */
async function durchsuchen(page: Page, name: string | RegExp, datei: string) {
  const wahl = page.waitForEvent('filechooser')
  await knopf(page, name).click()
  await (await wahl).setFiles({ name: 'kontakte.vcf', mimeType: 'text/vcard', buffer: Buffer.from(datei) })
}

test('a new member is greeted, finds a friend in the phone book and writes to them', async ({
  velun,
  fenster,
}) => {
  const { zustand } = velun.lager
  const einlader = { mitglied: 'lea', art: 'f', kanal: 'wa', freund: false, ueberstimmt: null } as const
  velun.mitglied('anna', { einlader, konto: { nur_chat: true, einfache_ansicht: null } })
  zustand.promoter.einstiege.anna = { schritte: {} }
  velun.mitglied('mia').findbar = true

  const anna = await fenster('anna', '/matches')
  await knopf(anna, 'Nein, alle Funktionen').click()
  await sieht(anna, 'Du bist mit Lea verbunden.')
  await anna.reload()
  await knopf(anna, 'Gratis-Chat').click()
  await sieht(anna, 'Wer ist schon da?')
  await durchsuchen(
    anna,
    'Zustimmen und Kontakte durchsuchen',
    karte('Mia Turnverein', '079 111 11 03') + karte('Oma', '079 555 55 55'),
  )
  await sieht(anna, 'in deinen Kontakten: Mia Turnverein')
  await sieht(anna, 'Einladen · 1')
  await knopf(anna, 'Hinzufügen').click()
  await sieht(anna, 'Anfrage an Mia gesendet.')

  const mia = await fenster('mia', '/freunde')
  await knopf(mia, 'Annehmen').first().click()
  await knopf(anna, 'Überspringen').click()
  await expect(anna).toHaveURL(/matches/)
  expect(zustand.promoter.einstiege.anna?.schritte).toEqual({ kontakte: 'erledigt' })

  const finden = knopf(anna, /^Finde deine Freunde auf VELUN/)
  await hinunter(anna, finden)
  await finden.click()
  await durchsuchen(anna, 'Kontakte durchsuchen', karte('Mia', '+41 79 111 11 03'))
  await knopf(anna, 'Chat starten').click()
  await anna.getByLabel('Schreib Mia …').fill('Hoi Mia, ich bin da!')
  await anna.keyboard.press('Enter')
  await sieht(anna, 'Hoi Mia, ich bin da!')
})

test('others are invited one after the other, each by a tap, and nobody is skipped', async ({
  velun,
  fenster,
}) => {
  velun.mitglied('anna')
  const anna = await fenster('anna', '/freunde-finden')
  const geoeffnet: string[] = []
  await anna.context().route(/wa\.me/, (weg) => {
    geoeffnet.push(new URL(weg.request().url()).pathname)
    return weg.fulfill({ body: 'WhatsApp' })
  })
  const leute = ['Ben', 'Cora', 'Dario'].map((name, n) => karte(name, `079 555 55 0${n}`)).join('')
  await durchsuchen(anna, 'Zustimmen und Kontakte durchsuchen', leute)
  const weiter = async (name: string) => {
    const fenster = anna.context().waitForEvent('page')
    await knopf(anna, name).click()
    const neues = await fenster
    // Closed just as its page comes, a window now and then takes the browser along for half a minute.
    await neues.waitForLoadState()
    await neues.close()
  }
  await weiter('Der Reihe nach per WhatsApp (3)')
  await weiter('Weiter: Cora (2)')
  await weiter('Weiter: Dario (1)')
  await expect(knopf(anna, 'Reihe stoppen')).toBeHidden()
  expect(geoeffnet).toEqual(['/41795555500', '/41795555501', '/41795555502'])

  await knopf(anna, 'Zustimmung zum Kontakt-Abgleich widerrufen').click()
  await sieht(anna, knopf(anna, 'Zustimmen und Kontakte durchsuchen'))
  await expect(anna.getByText('Weitere Kontakte einladen')).toBeHidden()
})
