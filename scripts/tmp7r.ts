import { chromium } from '@playwright/test'
import { velunStarten } from '../e2e/starten'
import { fensterOeffnen } from './messen/fenster'
import { bevoelkern } from './messen/posteingang'
async function los() {
  const velun = await velunStarten(8326, 'dist/x7b')
  const browser = await chromium.launch({ executablePath: '/usr/bin/chromium', args: ['--disable-quic', '--disable-background-networking'] })
  bevoelkern(velun, 1000)
  for (let i = 0; i < 7; i++) {
    const { page, oeffnen } = await fensterOeffnen(browser, velun, 'lea')
    page.on('console', m => console.log(m.text().slice(0, 200))); page.on('response', r => r.status() > 399 && console.log(r.status(), r.url()))
    try { console.log(i, await oeffnen('/matches', 'Freund 1')) } catch (e) { console.log(String(e).slice(0, 80), page.url()); await page.screenshot({ path: '/tmp/look7/r.png' }); break }
    await page.close()
  }
  await browser.close(); await velun.beenden()
}
los()
