/**
 * `npm run messen`: what it costs to have much to show. Every figure stands beside that of the same
 * action on an empty screen in the same run: their ratio holds on any machine.
 */
import { spawnSync } from 'node:child_process'
import { chromium } from '@playwright/test'
import { velunStarten } from '../e2e/starten'
import { chromiumFinden } from './chromium.mjs'
import { chatMessen } from './messen/chat'
import { posteingangMessen } from './messen/posteingang'

/** Apart from the tests' own build, which may run beside this. */
const ORDNER = 'dist/messen'

async function messen() {
  const bauen = ['expo', 'export', '-p', 'web', '--output-dir', ORDNER]
  const expo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' }
  console.log('Building the app …')
  const { status } = spawnSync('npx', bauen, { env: { ...process.env, ...expo }, stdio: 'pipe' })
  if (status !== 0) throw new Error(`The app does not build: npx ${bauen.join(' ')}`)

  const velun = await velunStarten(ORDNER)
  const browser = await chromium.launch({
    executablePath: chromiumFinden(),
    args: ['--disable-quic', '--disable-background-networking'],
  })
  const alle = [...(await chatMessen(browser, velun)), ...(await posteingangMessen(browser, velun))]
  for (const { was, faelle } of alle) {
    const leer = faelle[0]?.wert ?? 0
    console.log(`\n${was}`)
    for (const { fall, wert } of faelle) {
      console.log(
        `  ${fall.padEnd(18)} ${wert.toFixed(1).padStart(8)} ${(wert / leer).toFixed(2).padStart(8)} ×`,
      )
    }
  }
  await browser.close()
  velun.beenden()
}

messen()
