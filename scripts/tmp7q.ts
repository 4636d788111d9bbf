import { chromium } from '@playwright/test'
import { velunStarten } from '../e2e/starten'
import { fensterOeffnen } from './messen/fenster'
import { bevoelkern } from './messen/posteingang'

async function los() {
  const velun = await velunStarten(8324, process.argv[2] ?? 'dist/x7')
  const browser = await chromium.launch({
    executablePath: '/usr/bin/chromium',
    args: ['--disable-quic', '--disable-background-networking'],
  })
  bevoelkern(velun, 1000)
  for (const px of [100, 300]) {
    const alle: number[][] = []
    for (let i = 0; i < 4; i++) {
      const { page, oeffnen, stillstand, arbeit } = await fensterOeffnen(browser, velun, 'lea')
      page.on('pageerror', e => console.log('ERR', e.message)); page.on('response', r => { if (r.status() > 399) console.log(r.status(), r.url()) }); let auf = 0; try { auf = await oeffnen('/matches', 'Freund 1') } catch (e) { await page.screenshot({ path: '/tmp/look7/r.png' }); throw e }
      await page.waitForTimeout(1500)
      let laengster = 0
      const a = await arbeit(async () => {
        laengster = await stillstand(async () => {
          await page.mouse.move(180, 400)
          for (let i = 0; i < 60; i++) {
            await page.mouse.wheel(0, px)
            await page.waitForTimeout(16)
          }
        })
      })
      alle.push([auf, a, laengster])
      await page.close()
    }
    const m = [0, 1, 2].map((k) =>
      alle
        .map((x) => x[k]!)
        .sort((a, b) => a - b)[1]!
        .toFixed(0),
    )
    console.log(px, 'open', m[0], 'work', m[1], 'longest', m[2])
  }
  await browser.close()
  await velun.beenden()
}
los()
