import type { Page } from '@playwright/test'
import config from './playwright.config'
import { expect, sieht, siehtNichtMehr, spaeter, test } from './velun'

// The vector map needs the graphics of a browser with a screen.
const { args = [], ...rest } = config.use?.launchOptions ?? {}
const GRAFIK = [
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
]
test.use({ launchOptions: { ...rest, args: [...args, ...GRAFIK] } })

const GENF = { latitude: 46.20443, longitude: 6.14316, accuracy: 20 }

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

async function einstellen(page: Page, wen: string | RegExp, fertig: string) {
  await knopf(page, 'Wer sieht mich?').first().click()
  const blatt = page.getByRole('dialog')
  await blatt.getByRole('radio', { name: wen }).click()
  return { blatt, speichern: () => blatt.getByRole('button', { name: fertig }).click() }
}

test('one friend sees for an hour about where another is; ghost mode ends it at once', async ({
  velun,
  fenster,
}) => {
  const [lea, mia, luca] = await Promise.all([
    fenster('lea', '/matches'),
    fenster('mia', '/karte'),
    fenster('luca', '/karte'),
  ])
  await lea.context().grantPermissions(['geolocation'], { origin: velun.adresse })
  await lea.context().setGeolocation(GENF)
  await lea.goto(`${velun.adresse}/karte`)

  const { blatt, speichern } = await einstellen(lea, 'Ausgewählten Freunden …', 'Teilen starten')
  await blatt.getByRole('checkbox', { name: 'Mia' }).click()
  await speichern()
  await sieht(lea, /Bitte stimme zuerst zu/)
  await blatt.getByRole('switch', { name: /Ich bin einverstanden/ }).click()
  await speichern()
  await sieht(lea, /1 Freund · noch 60 Min/)

  await spaeter(mia, 60_000)
  const pin = mia.locator('.maplibregl-marker').getByRole('button', { name: 'Schreiben: Lea' })
  await sieht(mia, pin)
  // Far from where the map begins: the strip on it leads there.
  await knopf(mia, 'Lea').click()
  await expect(mia.getByRole('dialog').getByRole('button', { name: /Schreiben/ })).toBeVisible()
  await mia.keyboard.press('Escape')
  await spaeter(luca, 60_000)
  await sieht(luca, 'Tim')
  await expect(luca.getByText('Lea')).toHaveCount(0)

  await (await einstellen(lea, /Geistermodus/, 'Speichern')).speichern()
  await sieht(lea, '👻 Geistermodus')
  await spaeter(mia, 60_000)
  await siehtNichtMehr(mia, pin)
})

test('a tap on several friends leads nearer; where they stand together it tells who they are', async ({
  velun,
  fenster,
}) => {
  const { friends, map } = velun.lager.zustand
  velun.mitglied('anna')
  const freunde = (wer: string, i: number) => {
    friends.freundschaften[`${wer} freund${i}`] = { von: wer, an: `freund${i}`, gefragt: 1, seit: 2, eng: [] }
  }
  for (let i = 0; i < 300; i++) {
    velun.mitglied(`freund${i}`)
    freunde('anna', i)
    // Most are all over the country, the last three at one lake.
    const ort = i < 297 ? { lat: 46 + (i % 17) / 10, lon: 6.2 + (i % 31) / 10 } : { lat: 47.4, lon: 8.9 }
    const um = Date.now()
    map.freigaben[`freund${i}`] = {
      ...{ modus: 'alle', auswahl: [], bewegung: false, einwilligung: um },
      ort: { ...ort, um },
    }
  }
  const anna = await fenster('anna', '/karte')
  const mehrere = anna.locator('.maplibregl-marker').getByRole('button', { name: /^\d+ Freunde hier$/ })
  await expect(mehrere.first()).toBeVisible()
  const vorher = await mehrere.count()
  await mehrere.first().dispatchEvent('click')
  await expect.poll(() => mehrere.count()).not.toBe(vorher)

  velun.mitglied('ben')
  for (const i of [297, 298, 299]) freunde('ben', i)
  const ben = await fenster('ben', '/karte')
  await ben.locator('.maplibregl-marker').getByRole('button', { name: '3 Freunde hier' }).click()
  const blatt = ben.getByRole('dialog')
  await expect(blatt.getByRole('button', { name: /^Freund29[789]/ })).toHaveCount(3)
})

test('without graphics the map is made of pictures: it is drawn, stretched, and stays from the air', async ({
  fenster,
}) => {
  const page = await fenster('lea', '/matches')
  await page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => null
  })
  await page.goto(new URL('/karte', page.url()).href)
  const mia = page.getByRole('button', { name: 'Schreiben: Mia', exact: true })
  await expect(mia).toBeVisible()
  const vorher = await mia.boundingBox()
  const { x = 0, y = 0 } = vorher ?? {}
  await page.mouse.move(x - 60, y + 120)
  await page.mouse.down()
  await page.mouse.move(x - 20, y + 120, { steps: 5 })
  await page.mouse.move(x + 20, y + 120, { steps: 5 })
  await page.mouse.up()
  await expect.poll(async () => ((await mia.boundingBox())?.x ?? 0) - x).toBeGreaterThan(40)

  const stufe = async () => {
    // What moves by itself goes on with the clock.
    await spaeter(page, 100)
    return page.evaluate(() =>
      Math.max(...[...document.images].map(({ src }) => Number(/\/karte\/\w+\/(\d+)\//.exec(src)?.[1] ?? 0))),
    )
  }
  const weit = await stufe()
  await knopf(page, 'Hineinzoomen').click()
  await expect.poll(stufe).toBe(weit + 1)

  await knopf(page, 'Satellit').click()
  await page.reload()
  await expect(page.locator('img[src*="/karte/satellit/"]').first()).toBeVisible()
})
