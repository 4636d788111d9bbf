/**
 * `npm run messen`: what it costs to have much to show. Every figure stands beside that of the same
 * action on an empty screen in the same run: their ratio holds on any machine. The processor is slowed fourfold, as in
 * an old phone.
 */
import { chromium } from '@playwright/test'
import { velunStarten } from '../e2e/starten'
import { bauen } from './bauen'
import { chromiumFinden } from './chromium.mjs'
import { chatMessen } from './messen/chat'
import { leereAppBauen } from './messen/leereApp'
import { type Messung, zielInWorten } from './messen/messung'
import { posteingangMessen } from './messen/posteingang'
import { startMessen } from './messen/start'

const ORDNER = 'dist/messen'

async function messen() {
  const [leer] = await Promise.all([leereAppBauen(), bauen(ORDNER)])
  const browser = await chromium.launch({
    executablePath: chromiumFinden(),
    args: ['--disable-quic', '--disable-background-networking'],
  })
  for (const messen of [startMessen, chatMessen, posteingangMessen]) {
    const velun = await velunStarten(ORDNER)
    for (const messung of await messen(browser, velun, leer)) zeigen(messung)
    velun.beenden()
  }
  await browser.close()
}

function zeigen(messung: Messung): void {
  const { was, faelle } = messung
  const leer = faelle[0]?.wert
  console.log(`\n${was}`)
  for (const { fall, wert } of faelle) {
    const mal = leer ? `${(wert / leer).toFixed(2).padStart(8)} ×` : ''
    console.log(`  ${fall.padEnd(18)} ${wert.toFixed(1).padStart(8)} ${mal}`)
  }
  const ziel = zielInWorten(messung)
  if (ziel) console.log(ziel)
}

messen()
