/**
 * `tsx scripts/messen/zustellung.ts [1000]`: as many messages through the composer of the app in `dist/web`, while
 * calls are cut, replies are lost and the page is loaded anew. Each must arrive, once, in its order.
 */
import { chromium, type Page, type Route } from '@playwright/test'
import { anmelden } from '../../backend/auth/sitzungen'
import { finden } from '../../backend/finden'
import { velunStarten } from '../../e2e/starten'
import { chromiumFinden } from '../chromium.mjs'

const ANZAHL = Number(process.argv[2] ?? 1000)
/** Of a hundred calls so many never reach the back end, and so many are answered to nobody. */
const GEKAPPT = 25
const STUMM = 15
/** So often the page is loaded anew, right after a message was sent; and so often the line dies for a while. */
const NEU_ALLE = 25
const TOT_ALLE = 100
const TOT_LANG = 20

/** Chance that is the same in each run. */
function wuerfel(stand: number) {
  return () => {
    stand = (stand * 48_271) % 2_147_483_647
    return stand % 100
  }
}

async function versuchen() {
  const velun = await velunStarten()
  const browser = await chromium.launch({ executablePath: chromiumFinden(), args: ['--disable-quic'] })
  const { zustand } = velun.lager
  const { token } = anmelden(zustand, finden(zustand.mitglieder, 'lea'), 'beweis')
  const context = await browser.newContext({ viewport: { width: 360, height: 800 }, locale: 'de-CH' })
  await context.addInitScript((token) => localStorage.setItem('velun_token', token), token)
  const page = await context.newPage()

  const zahlen = { rufe: 0, gekappt: 0, stumm: 0, neu: 0 }
  const werfen = wuerfel(7)
  let leitung: 'gut' | 'wacklig' | 'tot' = 'gut'
  const fehlerSeite: string[] = []
  page.on('pageerror', ({ message }) => fehlerSeite.push(message))
  await context.route(`${velun.adresse}/api/**`, async (ruf: Route) => {
    zahlen.rufe++
    const wurf = leitung === 'wacklig' ? werfen() : leitung === 'tot' ? 0 : 100
    if (wurf < GEKAPPT) {
      zahlen.gekappt++
      return ruf.abort('connectionfailed')
    }
    if (wurf < GEKAPPT + STUMM) {
      zahlen.stumm++
      await ruf.fetch().catch(() => undefined)
      return ruf.abort('connectionreset').catch(() => undefined)
    }
    await ruf.continue().catch(() => undefined)
  })

  await page.goto(`${velun.adresse}/chat/lea-noah?name=Noah`)
  await feld(page).waitFor()
  const beginn = Date.now()
  for (let nr = 1; nr <= ANZAHL; nr++) {
    leitung = nr % TOT_ALLE < TOT_LANG ? 'tot' : 'wacklig'
    // The trial is about lines, not about who writes too fast.
    for (const wer of Object.keys(zustand.betrieb.gebremst)) delete zustand.betrieb.gebremst[wer]
    await feld(page).fill(`Nummer ${nr}`)
    await feld(page).press('Enter')
    if (nr % NEU_ALLE === 0) {
      zahlen.neu++
      await page.reload()
      await feld(page).waitFor()
    }
  }
  const geschrieben = Date.now()
  leitung = 'gut'
  const da = () =>
    (zustand.chats.chats['lea-noah']?.nachrichten ?? [])
      .map(({ text }) => Number(/^Nummer (\d+)$/.exec(text)?.[1]))
      .filter(Boolean)
  for (let warten = 0; warten < 300 && new Set(da()).size < ANZAHL; warten++) {
    for (const wer of Object.keys(zustand.betrieb.gebremst)) delete zustand.betrieb.gebremst[wer]
    await page.waitForTimeout(1000)
  }
  await page.waitForTimeout(5000)
  const ende = Date.now()

  const angekommen = da()
  const verschiedene = new Set(angekommen)
  const offen = await page.getByText('Wird gesendet …').count()
  const ergebnis = {
    fehlen: ANZAHL - verschiedene.size,
    doppelt: angekommen.length - verschiedene.size,
    vertauscht: angekommen.filter((nr, i) => i > 0 && nr < (angekommen[i - 1] ?? 0)).length,
    'noch unterwegs gezeigt': offen,
    'im Feld übrig': (await feld(page).inputValue()).length,
    'Fehler der Seite': fehlerSeite.length,
  }
  console.log(
    `${ANZAHL} messages in ${Math.round((geschrieben - beginn) / 1000)} s, all there after ${Math.round((ende - beginn) / 1000)} s.`,
  )
  console.log(
    `${zahlen.rufe} calls: ${zahlen.gekappt} cut, ${zahlen.stumm} replies lost; ${zahlen.neu} reloads.`,
  )
  console.table(ergebnis)
  for (const eine of new Set(fehlerSeite)) console.log(eine)
  await browser.close()
  velun.beenden()
  process.exit(Object.values(ergebnis).some(Boolean) ? 1 : 0)
}

const feld = (page: Page) => page.getByLabel(/^Schreib /)

versuchen()
