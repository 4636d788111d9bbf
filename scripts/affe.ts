/**
 * `npm run affe -- [taps] [seed] [members]`: members ("ruth,elif") tap at random through all routes, while their
 * phones turn light and dark. It fails at errors of a page, in its console or of the back end, and tells the taps before
 * each. The same seed taps alike, as far as several members at once can.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { type Browser, chromium, type Page } from '@playwright/test'
import sharp from 'sharp'
import { anmelden } from '../backend/auth/sitzungen'
import { finden } from '../backend/finden'
import { type Velun, velunStarten } from '../e2e/starten'
import { bauen } from './bauen'
import { chromiumFinden } from './chromium.mjs'

const ORDNER = 'dist/affe'
const [TIPPS = 10_000, SAAT = 1] = process.argv.slice(2, 4).map(Number)
const LEUTE = (process.argv[4] ?? 'lea,noah,mia').split(',')

/** Taps from one visit of a route to the next, and those that are told with an error. */
const JE_WEG = 40
const SPUR = 8

/** So long a screen may have nothing that answers to a tap. */
const LEER_MS = 30_000

/** So long the network is gone at a time. */
const LUECKE_MS = 10_000

const WORTE = ['Hoi!', '', '   ', '1', '+41 79 123 45 67', '🙈'.repeat(40), '<b>\'"&%', 'a'.repeat(3000)]

/** Errors by their text, with what led to the first of each. */
const fehler = new Map<string, { mal: number; spur: string }>()

async function affe() {
  bauen(ORDNER)
  const velun = await velunStarten(ORDNER)
  const browser = await chromium.launch({
    executablePath: chromiumFinden(),
    args: ['--use-fake-ui-for-media-stream', '--use-fake-device-for-media-stream'],
  })
  const beginn = Date.now()
  const tipps = await Promise.all(LEUTE.map((wer, i) => toben(browser, velun, wer, zufall(SAAT * 100 + i))))
  const summe = tipps.reduce((a, b) => a + b)
  console.log(
    `\n${summe} taps, seed ${SAAT}, ${Math.round((Date.now() - beginn) / 1000)} s, ${fehler.size} errors`,
  )
  for (const [text, { mal }] of fehler) console.log(`${mal} × ${text.split('\n')[0]}`)
  await browser.close()
  velun.beenden()
  process.exit(fehler.size ? 1 : 0)
}

/** One member's share of the taps; answers how many there were. */
async function toben(browser: Browser, velun: Velun, wer: string, wuerfeln: Wuerfel): Promise<number> {
  const wege = alleWege(velun, wer)
  const leer = { akzent: '', schrift: '', farbe: '', hintergrund: '', chats: {} }
  velun.lager.zustand.aussehen[wer] = { ...leer, modus: 'system' }
  const spur: string[] = []
  const melden = (text: string) => {
    const bisher = fehler.get(text)
    if (bisher) bisher.mal++
    else {
      const neu = { mal: 1, spur: `${wer}: ${spur.slice(-SPUR).join(' → ')}` }
      fehler.set(text, neu)
      console.log(`\n${text}\n  after ${neu.spur}`)
    }
  }
  const page = await fenster(browser, velun, melden)
  let tipps = 0
  for (; tipps < TIPPS / LEUTE.length; tipps++) {
    try {
      if (tipps % JE_WEG === 0) {
        const weg = eines(wege, wuerfeln)
        spur.push(weg)
        await hingehen(page, velun, wer, weg)
      }
      spur.push(await tippen(page, wuerfeln))
    } catch (grund) {
      const text = `${(grund as Error).message.split('\n')[0]}`
      // The page may just be leaving.
      if (/Timeout/.test(text)) melden(`empty for ${LEER_MS / 1000} s: ${new URL(page.url()).pathname}`)
      else spur.push(`(${text})`)
    }
  }
  await page.context().close()
  return tipps
}

async function fenster(browser: Browser, velun: Velun, melden: (text: string) => void): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 800 }, locale: 'de-CH' })
  // tsx marks the functions that run in the page with a helper that it lacks.
  await context.addInitScript('globalThis.__name = (benannt) => benannt')
  // Unhandled rejections are errors of the page to a browser, but not to Playwright.
  await context.addInitScript(() =>
    addEventListener('unhandledrejection', ({ reason }) =>
      console.error(`Unhandled: ${reason?.stack ?? reason}`),
    ),
  )
  // The world outside is none of the app's.
  await context.route(
    ({ hostname }) => hostname !== 'localhost',
    (ruf) => ruf.fulfill({ status: 204 }),
  )
  const page = await context.newPage()
  const bild = await sharp({ create: { width: 600, height: 800, channels: 3, background: '#a63' } })
    .jpeg()
    .toBuffer()
  page.on('filechooser', (wahl) =>
    wahl.setFiles({ name: 'foto.jpg', mimeType: 'image/jpeg', buffer: bild }).catch(() => undefined),
  )
  page.on('dialog', (frage) => frage.dismiss().catch(() => undefined))
  context.on('page', (neue) => neue !== page && neue.close().catch(() => undefined))
  page.on('pageerror', ({ stack = '' }) => melden(`page: ${stack.split('\n').slice(0, 4).join('\n    ')}`))
  page.on('console', (zeile) => {
    // The browser says so of each refused call as well.
    if (zeile.type() !== 'error' || /^Failed to load resource/.test(zeile.text())) return
    melden(`console: ${zeile.text().slice(0, 500)}`)
  })
  page.on('response', (antwort) => {
    const { pathname } = new URL(antwort.url())
    if (antwort.status() >= 500) melden(`${antwort.status()}: ${antwort.request().method()} ${pathname}`)
  })
  await page.goto(`${velun.adresse}/support`)
  return page
}

/** Whoever has signed out, or was, begins anew. */
async function hingehen(page: Page, velun: Velun, wer: string, weg: string): Promise<void> {
  const { zustand } = velun.lager
  if (!zustand.mitglieder[wer]) return
  const { token } = anmelden(zustand, finden(zustand.mitglieder, wer), 'Affe')
  await page.context().setOffline(false)
  await page.evaluate((neu) => localStorage.setItem('velun_token', neu), token)
  await page.goto(velun.adresse + weg, { waitUntil: 'commit' })
  await page.waitForFunction(tippbares, 0, { timeout: LEER_MS })
}

/** A tap, mostly on something that answers to it, or what else fingers do; answers with its name. */
async function tippen(page: Page, wuerfeln: Wuerfel): Promise<string> {
  const was = wuerfeln()
  if (was < 0.05) {
    await page.mouse.wheel(0, Math.round(1600 * (wuerfeln() - 0.5)))
    return 'scroll'
  }
  if (was < 0.08) {
    await page.keyboard.press(eines(['Escape', 'Tab', 'Enter', ' '], wuerfeln))
    return 'key'
  }
  if (was < 0.09) {
    const colorScheme = eines(['light', 'dark'] as const, wuerfeln)
    await page.emulateMedia({ colorScheme })
    return colorScheme
  }
  if (was < 0.11) {
    // Pages from before the last visit load anew; before the first there is none.
    await page.context().setOffline(false)
    await page.goBack({ waitUntil: 'commit', timeout: 1000 }).catch(() => undefined)
    if (page.url() === 'about:blank') await page.goForward()
    return 'back'
  }
  if (was < 0.12) {
    // What is still loading would stay blank for good, as any page does.
    await page.waitForLoadState()
    await page.context().setOffline(true)
    setTimeout(
      () =>
        page
          .context()
          .setOffline(false)
          .catch(() => undefined),
      LUECKE_MS,
    )
    return 'offline'
  }
  const stelle = await (await page.waitForFunction(tippbares, wuerfeln(), { timeout: LEER_MS })).jsonValue()
  if (!stelle) throw new Error('nothing to tap')
  await page.mouse.click(stelle.x, stelle.y, { delay: was < 0.2 ? 500 : 0 })
  if (stelle.feld) {
    await page.keyboard.insertText(eines(WORTE, wuerfeln))
    if (wuerfeln() < 0.5) await page.keyboard.press('Enter')
  }
  return stelle.name
}

/** Runs in the page: one of all controls in sight. */
function tippbares(wurf: number) {
  const alle = [
    ...document.querySelectorAll<HTMLElement>('a, button, input, textarea, [role], [tabindex="0"]'),
  ]
  const da = alle.filter((eines) => {
    const { x, y, width, height } = eines.getBoundingClientRect()
    const [mitteX, mitteY] = [x + width / 2, y + height / 2]
    return width > 0 && eines.contains(document.elementFromPoint(mitteX, mitteY))
  })
  const eines = da[Math.floor(wurf * da.length)]
  if (!eines) return undefined
  const { x, y, width, height } = eines.getBoundingClientRect()
  const name = eines.ariaLabel || eines.textContent || eines.tagName
  return {
    x: x + width / 2,
    y: y + height / 2,
    name: name.replace(/\s+/g, ' ').slice(0, 30),
    feld: eines.matches('input, textarea'),
  }
}

/** Every address that has a screen, those with an id for some that the member has, and one that nobody has. */
function alleWege({ lager: { zustand } }: Velun, wer: string): string[] {
  const chats = Object.values(zustand.chats.chats).filter(({ leute }) => leute.includes(wer))
  const ids = [...chats.map(({ id }) => id), ...Object.keys(zustand.mitglieder).slice(0, 3), 'niemand']
  return readdirSync('src/app', { recursive: true, encoding: 'utf8' })
    .filter((datei) => /(?<!_layout)\.tsx$/.test(datei) && !datei.startsWith('+'))
    .filter((datei) => !readFileSync(`src/app/${datei}`, 'utf8').includes('NochNicht'))
    .map((datei) => `/${datei.replace(/\.tsx$/, '').replace(/\([^)]*\)\/|(^|\/)index$/g, '')}`)
    .flatMap((weg) => (weg.includes('[') ? ids.map((id) => weg.replace(/\[[^\]]*\]/g, id)) : [weg]))
}

type Wuerfel = () => number

const eines = <T>(alle: readonly T[], wuerfeln: Wuerfel): T => alle[Math.floor(wuerfeln() * alle.length)] as T

/** Numbers from 0 to 1 that look like chance, the same for each seed. */
function zufall(saat: number): Wuerfel {
  let stand = saat * 7919
  return () => {
    stand = (stand * 48271 + 11) % 2147483647
    return stand / 2147483647
  }
}

affe()
