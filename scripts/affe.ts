/**
 * `npm run affe -- [taps] [seed] [members]`: members ("ruth,elif") tap at random through all routes, each in a window
 * and a language of their own, with lines that drop and without what the oldest browsers lack. A name that the demo data
 * doesn't know joins just now. It fails at errors of a page, in its console or of the back end, and tells the taps
 * before each. The same seed taps alike, as far as several members at once can. With `NUR_VERTRAG=1` the back end gives only
 * what the contract promises.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { type Browser, chromium, type Page, type Route } from '@playwright/test'
import sharp from 'sharp'
import { anmelden } from '../backend/auth/sitzungen'
import { finden } from '../backend/finden'
import { gehen } from '../e2e/gehen'
import { type Velun, velunStarten } from '../e2e/starten'
import { bauen } from './bauen'
import { chromiumFinden } from './chromium.mjs'
import { FEHLENDES, wegnehmen } from './fehlendes'

const ORDNER = 'dist/affe'
const [TIPPS = 10_000, SAAT = 1] = process.argv.slice(2, 4).map(Number)
const LEUTE = (process.argv[4] ?? 'lea,noah,eva').split(',')

/** Of the members in turn. */
const BREITEN = [390, 1280, 320]
const SPRACHEN = ['de', 'fr', 'de']
const ERLAUBT = [[], ['geolocation', 'notifications', 'clipboard-read'], ['geolocation']]

/** Taps from one visit of a route to the next, visits from one load of the page to the next, and taps told with an error. */
const JE_WEG = 40
const JE_SEITE = 8
const SPUR = 8

/** So long a screen may have nothing that answers to a tap. */
const LEER_MS = 30_000

/** So long the network is gone at a time. */
const LUECKE_MS = 10_000

const WORTE = [
  'Hoi!',
  'Anna',
  'anna@velun.example',
  '',
  '   ',
  '1',
  '+41 79 123 45 67',
  '🙈'.repeat(40),
  '<b>\'"&%',
  'a'.repeat(3000),
]

/** What passes for a day, a month or a year, by the places that the field shows. */
const ZIFFERN: Record<number, string> = { 2: '7', 4: '1995' }

/** Errors by their text, with what led to the first of each. */
const fehler = new Map<string, { mal: number; spur: string }>()

async function affe() {
  await bauen(ORDNER)
  const velun = await velunStarten(ORDNER, { nurVertrag: Boolean(process.env.NUR_VERTRAG) })
  const browser = await chromium.launch({
    executablePath: chromiumFinden(),
    args: ['--use-fake-ui-for-media-stream', '--use-fake-device-for-media-stream'],
  })
  const beginn = Date.now()
  const tipps = await Promise.all(LEUTE.map((_, i) => toben(browser, velun, i, zufall(SAAT * 100 + i))))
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
async function toben(browser: Browser, velun: Velun, nr: number, wuerfeln: Wuerfel): Promise<number> {
  const wer = LEUTE[nr] ?? ''
  const neu = { geburt_offen: true, selfie_verifiziert: false, einfache_ansicht: null }
  velun.mitglied(wer, { konto: neu }).konto.language = SPRACHEN[nr % SPRACHEN.length] ?? 'de'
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
  const page = await fenster(browser, velun, nr, wuerfeln, melden)
  let tipps = 0
  for (; tipps < TIPPS / LEUTE.length; tipps++) {
    try {
      if (tipps % JE_WEG === 0) {
        const weg = eines(wege, wuerfeln)
        spur.push(weg)
        await hingehen(page, velun, wer, weg, tipps % (JE_WEG * JE_SEITE) === 0)
      }
      spur.push(await tippen(page, wuerfeln))
      if (page.url().startsWith('chrome-error:')) melden("the browser's error page took the app's place")
    } catch (grund) {
      // A browser that has ended must not pass for one without errors.
      if (page.isClosed()) throw grund
      const text = `${(grund as Error).message.split('\n')[0]}`
      // The page may just be leaving.
      if (/Timeout/.test(text)) melden(`empty for ${LEER_MS / 1000} s: ${new URL(page.url()).pathname}`)
      else spur.push(`(${text})`)
    }
  }
  await page.context().close()
  return tipps
}

async function fenster(
  browser: Browser,
  velun: Velun,
  nr: number,
  wuerfeln: Wuerfel,
  melden: (text: string) => void,
): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: BREITEN[nr % BREITEN.length] ?? 390, height: 800 },
    locale: 'de-CH',
    permissions: ERLAUBT[nr % ERLAUBT.length],
    geolocation: { latitude: 46.95, longitude: 7.44 },
  })
  // tsx marks the functions that run in the page with a helper that it lacks.
  await context.addInitScript('globalThis.__name = (benannt) => benannt')
  await context.addInitScript(wegnehmen, FEHLENDES)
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
  page.on('dialog', (frage) => (wuerfeln() < 0.5 ? frage.accept() : frage.dismiss()).catch(() => undefined))
  context.on('page', (neue) => neue !== page && neue.close().catch(() => undefined))
  page.on('pageerror', ({ name, stack = '' }) => {
    // So a film says that it went while it was about to play.
    if (name !== 'AbortError') melden(`page: ${stack.split('\n').slice(0, 4).join('\n    ')}`)
  })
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

/** Mostly within the page, which keeps its records. Whoever has signed out, or was, begins anew. */
async function hingehen(page: Page, velun: Velun, wer: string, weg: string, neu: boolean): Promise<void> {
  const { zustand } = velun.lager
  if (!zustand.mitglieder[wer]) return
  const drin = await page.evaluate(() => Boolean(localStorage.getItem('velun_token'))).catch(() => false)
  // What is open on the screen closes first, as it does for "back".
  for (let schicht = 0; drin && !neu && schicht < 4; schicht++) {
    await gehen(page, weg)
    await page.waitForTimeout(100)
    if (page.url().endsWith(weg)) return
  }
  const { token } = anmelden(zustand, finden(zustand.mitglieder, wer), 'beweis', 'Affe')
  await verbinden(page)
  if (!drin) await page.goto(`${velun.adresse}/support`, { waitUntil: 'commit' })
  await page.evaluate((neues) => localStorage.setItem('velun_token', neues), token)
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
    await verbinden(page)
    await page.goBack({ waitUntil: 'commit', timeout: 1000 }).catch(() => undefined)
    if (page.url() === 'about:blank') await page.goForward()
    return 'back'
  }
  if (was < 0.12) {
    // What is still loading would stay blank for good, as any page does.
    await page.waitForLoadState()
    const gemerkt = wuerfeln() < 0.5
    // Else the browser goes on believing itself online.
    if (gemerkt) await page.context().setOffline(true)
    else await page.context().route('**', ABBRECHEN)
    setTimeout(() => verbinden(page).catch(() => undefined), LUECKE_MS)
    return gemerkt ? 'offline' : 'dead line'
  }
  const stelle = await (await page.waitForFunction(tippbares, wuerfeln(), { timeout: LEER_MS })).jsonValue()
  if (!stelle) throw new Error('nothing to tap')
  await page.mouse.click(stelle.x, stelle.y, { delay: was < 0.2 ? 500 : 0, clickCount: was > 0.97 ? 2 : 1 })
  if (stelle.feld) {
    await page.keyboard.insertText(ZIFFERN[stelle.ziffern] ?? eines(WORTE, wuerfeln))
    if (wuerfeln() < 0.5) await page.keyboard.press('Enter')
  }
  return stelle.name
}

const ABBRECHEN = (ruf: Route) => ruf.abort()

async function verbinden(page: Page): Promise<void> {
  await page.context().setOffline(false)
  await page.context().unroute('**', ABBRECHEN)
}

/** Runs in the page: of three controls in sight the one tapped least, so that flows of many steps come to their end. */
function tippbares(wurf: number) {
  const ort = globalThis as { getippt?: Map<string, number> }
  ort.getippt ??= new Map()
  const { getippt } = ort
  const alle = document.querySelectorAll<HTMLInputElement>('a, button, input, textarea, [tabindex]')
  const da = [...alle].flatMap((eines) => {
    const { left, top, width, height } = eines.getBoundingClientRect()
    const [x, y] = [left + width / 2, top + height / 2]
    const tot = eines.ariaDisabled === 'true' || eines.role?.endsWith('dialog')
    if (tot || !width || !eines.contains(document.elementFromPoint(x, y))) return []
    const name = (eines.ariaLabel || eines.textContent || eines.tagName).replace(/\s+/g, ' ').slice(0, 30)
    // The ways back and to other tabs stand everywhere, and lead out of what was begun.
    const hinaus = (left < 60 && top < 60) || eines.role === 'tab'
    const mal = getippt.get(location.pathname + name) ?? (hinaus ? 3 : 0)
    const feld = eines.matches('input, textarea')
    return { x, y, name, feld, ziffern: eines.inputMode === 'numeric' ? eines.placeholder.length : 0, mal }
  })
  const [eines] = [wurf, (wurf * 7) % 1, (wurf * 31) % 1]
    .flatMap((dieser) => da[Math.floor(dieser * da.length)] ?? [])
    .sort((eins, anderes) => eins.mal - anderes.mal)
  if (eines) getippt.set(location.pathname + eines.name, eines.mal + 1)
  return eines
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
