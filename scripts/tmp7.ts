import { chromium } from '@playwright/test'
import { velunStarten } from '../e2e/starten'
import { posteingangMessen } from './messen/posteingang'

async function los() {
  const velun = await velunStarten(8320, 'dist/x7')
  const browser = await chromium.launch({
    executablePath: '/usr/bin/chromium',
    args: ['--disable-quic', '--disable-background-networking'],
  })
  for (const { was, faelle } of await posteingangMessen(browser, velun))
    console.log(was.padEnd(40), faelle.map(({ fall, wert }) => `${fall} ${wert.toFixed(1)}`).join('   '))
  await browser.close()
  await velun.beenden()
}
los()
