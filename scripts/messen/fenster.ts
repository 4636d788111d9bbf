import type { Browser, Page } from '@playwright/test'
import { anmelden } from '../../backend/auth/sitzungen'
import { finden } from '../../backend/finden'
import type { Velun } from '../../e2e/starten'

/** A window of the app with a member signed in, and what can be measured in it. */
export interface Fenster {
  page: Page
  /** Milliseconds from a tap that leads to `weg` until `text` stands on the screen. */
  oeffnen: (weg: string, text: string) => Promise<number>
  /** Milliseconds that the page works while `tun` runs. */
  arbeit: (tun: () => Promise<unknown>) => Promise<number>
  /** The longest that one frame stood still while `tun` ran, in milliseconds. */
  stillstand: (tun: () => Promise<unknown>) => Promise<number>
}

export async function fensterOeffnen(browser: Browser, velun: Velun, mitglied: string): Promise<Fenster> {
  const { zustand } = velun.lager
  const { token } = anmelden(zustand, finden(zustand.mitglieder, mitglied), 'Messung')
  const page = await browser.newPage({ viewport: { width: 360, height: 800 }, locale: 'de-CH' })
  // tsx marks the functions below with a helper that the page lacks.
  await page.addInitScript('globalThis.__name = (benannt) => benannt')
  await page.addInitScript((neu) => localStorage.setItem('velun_token', neu), token)
  await page.goto(`${velun.adresse}/support`)
  await page.waitForLoadState('networkidle')
  const cdp = await page.context().newCDPSession(page)
  await cdp.send('Performance.enable')

  async function beschaeftigt(): Promise<number> {
    const { metrics } = await cdp.send('Performance.getMetrics')
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0) * 1000
  }

  return {
    page,
    oeffnen: (weg, text) => page.evaluate(gehen, { weg, text }),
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
  }
}

// These run in the page. The router takes an address from the browser's history as it takes a tap.
function gehen({ weg, text }: { weg: string; text: string }): Promise<number> {
  const beginn = performance.now()
  history.pushState(null, '', weg)
  dispatchEvent(new PopStateEvent('popstate'))
  return new Promise((fertig) => {
    const sehen = () =>
      document.body.textContent?.includes(text)
        ? requestAnimationFrame(() => fertig(performance.now() - beginn))
        : requestAnimationFrame(sehen)
    sehen()
  })
}

function stillstandMessen(): () => number {
  let laengster = 0
  let zuletzt = performance.now()
  let laeuft = true
  const bild = (jetzt: number) => {
    laengster = Math.max(laengster, jetzt - zuletzt)
    zuletzt = jetzt
    if (laeuft) requestAnimationFrame(bild)
  }
  requestAnimationFrame(bild)
  return () => {
    laeuft = false
    return laengster
  }
}
