/** What members do in the roads, in their words. */
import {
  type BrowserContext,
  test as basis,
  type CDPSession,
  expect,
  type Locator,
  type Page,
} from '@playwright/test'
import { anmelden as sitzungAnlegen } from '../backend/auth/sitzungen'
import { zuZweit } from '../backend/chats/chat'
import { FEHLENDES, wegnehmen } from '../scripts/fehlendes'
import { type Velun, velunStarten } from './starten'

interface Aussehen {
  /** The window's width; 360 without one. */
  breite?: number
  /** In the light theme instead of the dark one. */
  hell?: boolean
}

interface Werkzeug {
  /** What the back end gives beyond the contract: without a reason a road does without. */
  zugaben: boolean
  /** The app with a fresh back end of this road's own. */
  velun: Velun
  /** Opens a phone of this member's at an address, signed in. */
  fenster: (wer: string, weg?: string, aussehen?: Aussehen) => Promise<Page>
  /** Opens the phones of two members at once: at this address, or in their chat. */
  zuZweit: (eins: string, zwei: string, weg?: string) => Promise<[Page, Page]>
}

export const test = basis.extend<Werkzeug>({
  zugaben: [false, { option: true }],
  velun: async ({ zugaben }, benutzen) => {
    const velun = await velunStarten('dist/web', { nurVertrag: !zugaben })
    await benutzen(velun)
    velun.beenden()
  },
  baseURL: ({ velun }, benutzen) => benutzen(velun.adresse),
  context: async ({ context }, benutzen) => {
    await context.addInitScript(wegnehmen, FEHLENDES)
    await context.clock.install()
    await benutzen(context)
  },

  fenster: async ({ browser, velun }, benutzen) => {
    const offen: BrowserContext[] = []
    await benutzen(async (wer, weg = '/', { breite = 360, hell = false } = {}) => {
      const { token } = sitzungAnlegen(velun.lager.zustand, velun.mitglied(wer), 'beweis')
      const context = await browser.newContext({ viewport: { width: breite, height: 800 } })
      offen.push(context)
      await context.addInitScript(wegnehmen, FEHLENDES)
      await context.addInitScript(einrichten, { velun_token: token, velun_thema: hell ? 'hell' : 'dunkel' })
      await context.clock.install()
      const page = await context.newPage()
      await page.goto(velun.adresse + weg)
      return page
    })
    for (const context of offen) await context.close()
  },

  zuZweit: async ({ velun, fenster }, benutzen) => {
    await benutzen((eins, zwei, weg) =>
      Promise.all([
        fenster(eins, weg ?? chatWeg(velun, eins, zwei)),
        fenster(zwei, weg ?? chatWeg(velun, zwei, eins)),
      ]),
    )
  },
})

/** Runs in the page, once: whoever signs out later stays signed out. */
function einrichten(speicher: Record<string, string>): void {
  if (localStorage.getItem('eingerichtet')) return
  for (const [name, wert] of Object.entries({ ...speicher, eingerichtet: '1' }))
    localStorage.setItem(name, wert)
}

/** Where a member finds the chat with another. */
export function chatWeg({ lager, chat }: Velun, ich: string, mit: string): string {
  const chats = Object.values(lager.zustand.chats.chats).filter(zuZweit)
  const { id } = chats.find(({ leute }) => leute.includes(ich) && leute.includes(mit)) ?? chat([ich, mit])
  return `/chat/${id}`
}

/** Lets time pass for a member: what was to happen by then, such as the next poll, happens now. */
export const spaeter = (page: Page, ms = 20_000): Promise<void> => page.clock.fastForward(ms)

/** The member sees this text or place soon, perhaps by news from the back end. */
export const sieht = (page: Page, was: string | RegExp | Locator): Promise<void> =>
  mitDerZeit(page, () => expect(stelle(page, was)).toBeVisible({ timeout: 500 }))

/** The member scrolls down until they see this: what stands far below loads only then. */
export const hinunter = (page: Page, bis: Locator): Promise<void> =>
  expect(async () => {
    await page.mouse.move(180, 400)
    await page.mouse.wheel(0, 2000)
    await expect(bis).toBeInViewport({ timeout: 500 })
  }).toPass()

/** Holds something until that brings what it should: a busy machine takes a while to see that it is no tap. */
export async function halten(page: Page, was: Locator, bis = page.getByRole('toolbar')): Promise<void> {
  await was.hover()
  await page.mouse.down()
  await bis.waitFor()
  await page.mouse.up()
}

/** What the member saw is gone soon. */
export const siehtNichtMehr = (page: Page, was: string | RegExp | Locator): Promise<void> =>
  mitDerZeit(page, () => expect(stelle(page, was)).toBeHidden({ timeout: 500 }))

const stelle = (page: Page, was: string | RegExp | Locator): Locator =>
  typeof was === 'string' || was instanceof RegExp
    ? page.getByText(was).filter({ visible: true }).first()
    : was

/** Tries again with each poll of an open chat, without waiting for it. */
const mitDerZeit = (page: Page, pruefen: () => Promise<void>): Promise<void> =>
  expect(async () => {
    await spaeter(page, 5000)
    await pruefen()
  }).toPass({ timeout: 15_000, intervals: [0] })

/** Asks a page that has failed to load again; with the line back it may have done so by itself, and the button is gone. */
export const nochmalLaden = (page: Page): Promise<void> =>
  page
    .getByRole('button', { name: 'Erneut versuchen' })
    .first()
    .click({ timeout: 3000 })
    .catch(() => undefined)

/** Unfolds a card of the account, or folds it again; by the keyboard, as cards above may still come in and move it. */
export const falten = (page: Page, karte: string): Promise<void> =>
  page.getByRole('heading', { name: karte }).getByRole('button').press('Enter')

/** Signs out at the top of the account, where the member is asked first. */
export async function abmelden(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Abmelden' }).first().click()
  await page.getByRole('alertdialog').getByRole('button', { name: 'Abmelden' }).click()
}

/** Another tab stands before this one. */
export const verdecken = (page: Page, verdeckt: boolean): Promise<void> =>
  page.evaluate(
    (stand) => {
      Object.defineProperty(document, 'visibilityState', { value: stand, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    },
    verdeckt ? 'hidden' : 'visible',
  )

const LEITUNG = {
  gut: { offline: false, latency: 0, downloadThroughput: -1, uploadThroughput: -1 },
  langsam: { offline: false, latency: 1500, downloadThroughput: 50_000, uploadThroughput: 20_000 },
  weg: { offline: true, latency: 0, downloadThroughput: 0, uploadThroughput: 0 },
}
const leitungen = new WeakMap<Page, CDPSession>()

/** The member's connection from now on. When the back end itself is to be away: `velun.stoppen()`. */
export async function netz(page: Page, wie: keyof typeof LEITUNG): Promise<void> {
  const leitung = leitungen.get(page) ?? (await page.context().newCDPSession(page))
  leitungen.set(page, leitung)
  await leitung.send('Network.enable')
  await leitung.send('Network.emulateNetworkConditions', LEITUNG[wie])
}

/** Lets each read of this member's go by itself, so that a road can catch one by its address. */
export const einzeln = (page: Page): Promise<unknown> =>
  page.route('**/api/buendel', (ruf) => ruf.fulfill({ status: 404 }))

/** Codes that a road has read already: while the next one is still on its way, the last one sent is an old one. */
const gelesen = new Set<string>()

/** The code that comes to this number or address, as the development page shows it. */
export async function gesendet({ backend }: Velun, an: string): Promise<string> {
  let code = ''
  const istDa = async () => {
    const sendungen = await (await fetch(`${backend}/dev/ausgang?an=${encodeURIComponent(an)}`)).json()
    code = sendungen[0]?.code ?? ''
    return code.length === 6 && !gelesen.has(code)
  }
  await expect.poll(istDa).toBe(true)
  gelesen.add(code)
  return code
}

/** Signs in with this number, from the first screen on; elsewhere `fenster` opens signed in. */
export async function anmelden(page: Page, velun: Velun, nummer: string, wohin = /matches/): Promise<void> {
  await page.getByLabel('Handynummer').fill(nummer)
  await page.getByRole('button', { name: 'Code senden' }).click()
  await page.getByLabel('6-stelliger Code').fill(await gesendet(velun, nummer))
  await expect(page).toHaveURL(wohin)
}

export { expect }
