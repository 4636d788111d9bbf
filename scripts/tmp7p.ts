import { chromium } from '@playwright/test'
import { schreiben } from '../backend/chats/nachricht'
import { velunStarten } from '../e2e/starten'
import { fensterOeffnen } from './messen/fenster'
import * as m from './messen/posteingang'

async function los() {
  const velun = await velunStarten(8322, 'dist/x7')
  const browser = await chromium.launch({
    executablePath: '/usr/bin/chromium',
    args: ['--disable-quic', '--disable-background-networking'],
  })
  ;(m as any).bevoelkern(velun, 1000)
  const { page, oeffnen, stillstand } = await fensterOeffnen(browser, velun, 'lea')
  await oeffnen('/matches', 'Freund 1')
  await page.waitForTimeout(1500)
  const cdp = await page.context().newCDPSession(page)
  await cdp.send('Profiler.enable')
  await cdp.send('Profiler.setSamplingInterval', { interval: 500 })
  await cdp.send('Profiler.start')
  await page.evaluate(
    `window.lang = []; new PerformanceObserver(l => { for (const e of l.getEntries()) window.lang.push(Math.round(e.duration)) }).observe({ entryTypes: ['longtask'] })`,
  )
  console.log(
    'longest',
    await stillstand(async () => {
      await page.mouse.move(180, 400)
      for (let i = 0; i < 60; i++) {
        await page.mouse.wheel(0, 300)
        await page.waitForTimeout(16)
      }
    }),
    'longtasks',
    await page.evaluate('window.lang'),
  )
  const { profile } = await cdp.send('Profiler.stop')
  const selbst = new Map<string, number>()
  const nach = new Map(profile.nodes.map((n) => [n.id, n]))
  profile.samples!.forEach((s, i) => {
    const n = nach.get(s)!
    const k = `${n.callFrame.functionName}@${n.callFrame.url.split('/').at(-1)?.slice(0, 14)}:${n.callFrame.lineNumber}:${n.callFrame.columnNumber}`
    selbst.set(k, (selbst.get(k) ?? 0) + (profile.timeDeltas![i] ?? 0) / 1000)
  })
  console.log(
    [...selbst]
      .sort((a, b) => b[1] - a[1])
      .slice(0, 25)
      .map(([k, v]) => `${v.toFixed(1)} ${k}`)
      .join('\n'),
  )
  console.log('rows', await page.getByRole('button').count())
  await browser.close()
  await velun.beenden()
}
los()
