import type { Browser, Page, Response } from '@playwright/test'
import { anmelden } from '../../backend/auth/sitzungen'
import { finden } from '../../backend/finden'
import { type Velun, velunStarten } from '../../e2e/starten'
import { type Messung, messungen, reihum, type Ziel } from './messung'

/** A start is over in a second: by chance one takes a fifth longer than the next. */
const RUNDEN = 9

/** Slowed so much, a page works for a while between two calls. */
const RUHE_MS = 1500

const LEER = 'an empty app'
const TEXT = 'first text, ms'
const NAME = 'first conversation by its name, ms'
const SKRIPT = 'script till then, KB as it is'
const BILDER = 'fonts and pictures, KB'
const RUFE = 'calls to the back end until the page rests'

const ziele = (text: number): Record<string, Ziel> => ({
  [TEXT]: { hoechstens: text, mal: LEER },
  [NAME]: { hoechstens: 1.25, mal: LEER },
  [SKRIPT]: { hoechstens: 1.25, mal: LEER },
  [BILDER]: { hoechstens: 60 },
  // Seven of them bring faces.
  [RUFE]: { hoechstens: 15 },
})

interface Start {
  fall: string
  adresse: string
  token?: string
  /** What one opens it for, where that is more than something to read. */
  zeile?: string
}

/** The logo that stands there until the first screen bears the app's name. */
const SEITE = '#root:not(:has(#anfang))'

/** How soon somebody who opens the app has something to read, and what the browser loads for it. */
export async function startMessen(browser: Browser, velun: Velun, leereApp: string): Promise<Messung[]> {
  const leer = await velunStarten(leereApp)
  const { zustand } = velun.lager
  const { token } = anmelden(zustand, finden(zustand.mitglieder, 'lea'), 'beweis', 'Messung')
  const nichts: Start = { fall: LEER, adresse: leer.adresse, zeile: SEITE }
  const anmeldung: Start = { fall: 'sign-in', adresse: velun.adresse }
  const posteingang: Start = {
    ...{ fall: 'inbox', adresse: velun.adresse, token },
    // The button itself lies over the words.
    zeile: ':has(> [role=button][aria-label^="Noah"])',
  }
  const laeufe = await reihum(
    [nichts, anmeldung, posteingang],
    (start, erstes) => starten(browser, start, erstes),
    RUNDEN,
  )
  leer.beenden()
  return [
    ...messungen(laeufe, [LEER, anmeldung.fall], ziele(1.15)),
    ...messungen(laeufe, [LEER, posteingang.fall], ziele(1.3)),
  ]
}

async function starten(
  browser: Browser,
  { adresse, token = '', zeile }: Start,
  mitRest: boolean,
): Promise<Record<string, number>> {
  // A context of its own has nothing in store.
  const context = await browser.newContext({ viewport: { width: 360, height: 800 }, locale: 'de-CH' })
  const page = await context.newPage()
  if (token) {
    await page.addInitScript((neu) => {
      localStorage.setItem('velun_token', neu)
      // As a member's every start but the first, it begins where the last one ended.
      localStorage.setItem('velun_anfang', '/matches')
    }, token)
  }
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 })

  const antworten: Response[] = []
  let gelesen = false
  page.on('response', (antwort) => {
    if (antwort.request().resourceType() !== 'script' || !gelesen) antworten.push(antwort)
  })
  await page.goto(adresse)
  const lesbar = (wo: string) =>
    page.waitForFunction(
      (wo) => (document.querySelector(wo)?.textContent?.trim() ? performance.now() : 0),
      wo,
    )
  const name = zeile && lesbar(zeile)
  const text = await lesbar(SEITE)
  gelesen = true
  const zeiten = {
    [TEXT]: await text.jsonValue(),
    ...(name && { [NAME]: await (await name).jsonValue() }),
  }
  const werte = mitRest ? { ...zeiten, ...(await rest(page, antworten)) } : zeiten
  await context.close()
  return werte
}

/** What the start has loaded by the time at which the page rests. */
async function rest(page: Page, antworten: readonly Response[]): Promise<Record<string, number>> {
  for (let bisher = -1; bisher < antworten.length; ) {
    bisher = antworten.length
    await page.waitForTimeout(RUHE_MS)
  }
  // Only now: reading them would slow the start.
  const geladen = await Promise.all(
    antworten.map(async (antwort) => ({
      art: antwort.request().resourceType(),
      kb: (await antwort.body().catch(() => Buffer.alloc(0))).length / 1000,
    })),
  )
  const summe = (...arten: string[]) =>
    geladen.filter(({ art }) => arten.includes(art)).reduce((kb, eines) => kb + eines.kb, 0)
  return {
    [SKRIPT]: summe('script'),
    [BILDER]: summe('font', 'image'),
    [RUFE]: geladen.filter(({ art }) => art === 'fetch').length,
  }
}
