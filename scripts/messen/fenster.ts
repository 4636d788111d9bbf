import type { Browser, Page } from '@playwright/test'
import { anmelden } from '../../backend/auth/sitzungen'
import { finden } from '../../backend/finden'
import type { Velun } from '../../e2e/starten'

/** A window of the app with a member signed in, and what can be measured in it. */
export interface Fenster {
  page: Page
  /** Milliseconds from the last tap of `tun` until `text` stands on the screen. */
  bis: (text: string, tun: () => Promise<unknown>) => Promise<number>
  /** Milliseconds that the page works while `tun` runs. */
  arbeit: (tun: () => Promise<unknown>) => Promise<number>
  /** The longest that one frame stood still while `tun` ran, in milliseconds, and how many did so for over 50. */
  stillstand: (tun: () => Promise<unknown>) => Promise<{ laengster: number; lange: number }>
  /** How many components were drawn while `tun` ran. */
  gezeichnet: (tun: () => Promise<unknown>) => Promise<number>
}

export async function fensterOeffnen(browser: Browser, velun: Velun, mitglied: string): Promise<Fenster> {
  const { zustand } = velun.lager
  const { token } = anmelden(zustand, finden(zustand.mitglieder, mitglied), 'beweis', 'Messung')
  const page = await browser.newPage({ viewport: { width: 360, height: 800 }, locale: 'de-CH' })
  // tsx marks the functions below with a helper that the page lacks.
  await page.addInitScript('globalThis.__name = (benannt) => benannt')
  await page.addInitScript((neu) => localStorage.setItem('velun_token', neu), token)
  await page.addInitScript(zeichnungenZaehlen)
  await page.goto(`${velun.adresse}/anrufe`)
  await page.waitForLoadState('networkidle')
  const cdp = await page.context().newCDPSession(page)
  await cdp.send('Performance.enable')
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: 4 })

  async function beschaeftigt(): Promise<number> {
    const { metrics } = await cdp.send('Performance.getMetrics')
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0) * 1000
  }

  async function bis(text: string, tun: () => Promise<unknown>): Promise<number> {
    const gesehen = await page.evaluateHandle(ausschauen, text)
    await tun()
    return page.evaluate(({ dauer }) => dauer, gesehen)
  }

  return {
    page,
    bis,
    async arbeit(tun) {
      const vorher = await beschaeftigt()
      await tun()
      return (await beschaeftigt()) - vorher
    },
    async stillstand(tun) {
      const ende = await page.evaluateHandle(stillstandMessen)
      await tun()
      return page.evaluate((fertig) => fertig(), ende)
    },
    async gezeichnet(tun) {
      const zaehlen = () => page.evaluate(() => Number(Reflect.get(globalThis, 'gezeichnet')))
      const vorher = await zaehlen()
      await tun()
      return (await zaehlen()) - vorher
    },
  }
}

// These run in the page.

/** In an object, as a promise by itself would be waited for at once. */
function ausschauen(text: string): { dauer: Promise<number> } {
  let getippt = performance.now()
  const tippen = () => {
    getippt = performance.now()
  }
  addEventListener('click', tippen, true)
  const dauer = new Promise<number>((fertig, gescheitert) => {
    const sehen = (jetzt: number) => {
      if (document.body.textContent?.includes(text)) fertig(jetzt - getippt)
      else if (jetzt - getippt > 60_000) gescheitert(new Error(`"${text}" never came`))
      else requestAnimationFrame(sehen)
    }
    requestAnimationFrame(sehen)
  })
  return { dauer: dauer.finally(() => removeEventListener('click', tippen, true)) }
}

function stillstandMessen(): () => { laengster: number; lange: number } {
  let laengster = 0
  let lange = 0
  let zuletzt = performance.now()
  let laeuft = true
  const bild = (jetzt: number) => {
    laengster = Math.max(laengster, jetzt - zuletzt)
    // Three beats of a screen, which its clock may call 50.1.
    if (Math.round(jetzt - zuletzt) > 50) lange++
    zuletzt = jetzt
    if (laeuft) requestAnimationFrame(bild)
  }
  requestAnimationFrame(bild)
  return () => {
    laeuft = false
    return { laengster, lange }
  }
}

interface Faser {
  tag: number
  flags: number
  child: Faser | null
  sibling: Faser | null
  alternate: Faser | null
}

/** React tells its developer tools of each change, also in a finished build. */
function zeichnungenZaehlen(): void {
  // Functions, classes, and both within `memo` or `forwardRef`.
  const BAUSTEINE = [0, 1, 11, 14, 15]
  let summe = 0
  Reflect.set(globalThis, 'gezeichnet', 0)
  const zaehlen = (faser: Faser) => {
    const vorher = faser.alternate
    if (BAUSTEINE.includes(faser.tag) && (!vorher || faser.flags & 1)) summe++
    if (vorher && vorher.child === faser.child) return
    for (let kind = faser.child; kind; kind = kind.sibling) zaehlen(kind)
  }
  const nichts = () => undefined
  Reflect.set(globalThis, '__REACT_DEVTOOLS_GLOBAL_HOOK__', {
    renderers: new Map(),
    supportsFiber: true,
    inject: () => 1,
    checkDCE: nichts,
    onScheduleFiberRoot: nichts,
    onCommitFiberUnmount: nichts,
    onPostCommitFiberRoot: nichts,
    onCommitFiberRoot(_: number, { current }: { current: Faser }) {
      zaehlen(current)
      Reflect.set(globalThis, 'gezeichnet', summe)
    },
  })
}
