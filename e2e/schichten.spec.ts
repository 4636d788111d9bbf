import type { Page } from '@playwright/test'
import { mitteilen } from '../backend/mitteilungen/mitteilen'
import { uhrStellen } from '../backend/uhr'
import { foto } from './foto'
import { chatWeg, expect, netz, sieht, siehtNichtMehr, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

// At night notifications wait.
test.beforeEach(() => uhrStellen(Date.parse('2030-01-14T12:00:00+01:00') - Date.now()))
test.afterEach(() => uhrStellen(0))

test('"back" closes what lies in front, one after the other, and asks before drawings are lost', async ({
  velun,
  fenster,
}) => {
  velun.gespraech(['anna', 'ben'], 'Hast du Zeit?')
  const annas = await fenster('anna', chatWeg(velun, 'anna', 'ben'))
  const [dialog] = await Promise.all([
    annas.waitForEvent('filechooser'),
    knopf(annas, 'Aus der Galerie').click(),
  ])
  await dialog.setFiles([await foto('#2e6f95')])
  await knopf(annas, 'Text').click()
  await annas.getByLabel('Schreib etwas …').fill('Hallo vom See')
  await knopf(annas, 'Hinzufügen').click()

  await annas.goBack()
  await sieht(annas, 'Bearbeitung verwerfen?')
  await annas.goBack()
  await siehtNichtMehr(annas, 'Bearbeitung verwerfen?')
  await expect(annas.getByText('Hallo vom See')).toBeVisible()
  await annas.goBack()
  await annas.getByRole('alertdialog').getByRole('button', { name: 'Verwerfen' }).click()
  await expect(annas.getByText('Hallo vom See')).toBeHidden()
  await expect(knopf(annas, 'Aus der Galerie')).toBeVisible()
})

test.describe('in a browser', () => {
  // Banners reach it by an addition: a phone has the push service for them.
  test.use({ zugaben: true })

  test('a call goes before an open sheet, which keeps what was written; "back" hangs up nothing', async ({
    velun,
    fenster,
  }) => {
    velun.gespraech(['anna', 'ben'], 'Hast du Zeit?')
    const bens = await fenster('ben', '/anrufe')
    await knopf(bens, 'Anruf planen').click()
    const notiz = bens.getByLabel('Worum geht es? (freiwillig)')
    await notiz.fill('Wegen Sonntag')

    const annas = await fenster('anna', chatWeg(velun, 'anna', 'ben'))
    await knopf(annas, 'Anrufen').click()
    await sieht(bens, knopf(bens, 'Annehmen'))
    await expect(notiz).toBeHidden()
    // His line is away for a moment, and it rings on for her.
    await netz(bens, 'weg')
    await knopf(bens, 'Annehmen').click()
    await sieht(bens, 'Verbinde …')
    await netz(bens, 'gut')
    await expect(bens.getByText(/^\d+:\d\d$/)).toBeVisible()

    await bens.goBack()
    await bens.goBack()
    await expect(knopf(annas, 'Auflegen')).toBeVisible()
    // A notification leads to a tab: the call goes on, and is found again.
    mitteilen(velun.lager.zustand, 'ben', { art: 'tagesauswahl' }, () => 'Neue Vorschläge')
    await sieht(bens, knopf(bens, /Neue Vorschläge/))
    await knopf(bens, /Neue Vorschläge/).click()
    await knopf(bens, 'Zurück zum Anruf').click()
    await knopf(bens, 'Auflegen').click()
    await expect(annas.getByText('Anruf beendet.')).toBeVisible()
    await sieht(bens, notiz)
    await expect(notiz).toHaveValue('Wegen Sonntag')
  })

  test('a banner above a sheet is answered without a word lost in either', async ({ velun, fenster }) => {
    velun.gespraech(['anna', 'ben'], 'Hast du Zeit?')
    const bens = await fenster('ben', '/anrufe')
    await knopf(bens, 'Anruf planen').click()
    const notiz = bens.getByLabel('Worum geht es? (freiwillig)')
    await notiz.fill('Wegen Sonntag')

    const annas = await fenster('anna', chatWeg(velun, 'anna', 'ben'))
    await annas.getByRole('textbox').fill('Um acht am See?')
    await knopf(annas, 'Senden').click()
    await sieht(bens, knopf(bens, 'Antworten'))
    await knopf(bens, 'Antworten').click()
    await bens.keyboard.type('Ja!')
    await bens.keyboard.press('Enter')
    await sieht(annas, 'Ja!')
    await expect(notiz).toHaveValue('Wegen Sonntag')
    await bens.goBack()
    await expect(notiz).toBeHidden()
    await expect(knopf(bens, 'Anruf planen')).toBeVisible()
  })
})
