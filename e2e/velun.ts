import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { type ServerType, serve } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { test as basis, expect, type Page } from '@playwright/test'
import { Hono } from 'hono'
import { app } from '../backend/app'
import { type Lager, lagerImSpeicher } from '../backend/lager'

const DIST = 'dist/web'

/** The app of this road and its own back end, which the road may stop and start. */
interface Velun {
  lager: Lager
  adresse: string
  starten: () => Promise<void>
  stoppen: () => Promise<void>
}

export const test = basis.extend<{ velun: Velun }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures from this pattern.
  velun: async ({}, benutzen, { workerIndex, parallelIndex }) => {
    const port = 8400 + ((workerIndex * 8 + parallelIndex) % 500) * 2
    const start = readFileSync(join(DIST, 'index.html'), 'utf8')
    const seiten = new Hono()
    seiten.use('*', serveStatic({ root: DIST }))
    seiten.get('*', (c) => c.html(start))
    const web = await hoeren(seiten.fetch, port)

    const lager = lagerImSpeicher()
    const backend = app(lager)
    let laufend: ServerType | undefined
    const velun: Velun = {
      lager,
      adresse: `http://localhost:${port}`,
      starten: async () => {
        laufend ??= await hoeren(backend.fetch, port + 1)
      },
      stoppen: async () => {
        if (laufend) await schliessen(laufend)
        laufend = undefined
      },
    }
    await velun.starten()
    await benutzen(velun)
    await velun.stoppen()
    await schliessen(web)
  },
  baseURL: ({ velun }, benutzen) => benutzen(velun.adresse),
})

const hoeren = (fetch: Hono['fetch'], port: number) =>
  new Promise<ServerType>((fertig) => {
    const server = serve({ fetch, port, hostname: '127.0.0.1' }, () => fertig(server))
  })

const schliessen = (server: ServerType) =>
  new Promise<void>((fertig) => {
    server.close(() => fertig())
    if ('closeAllConnections' in server) server.closeAllConnections()
  })

/** The code last sent to this number or address. */
export const code = ({ lager }: Velun, an: string) =>
  lager.zustand.auth.ausgang.find((sendung) => sendung.an === an)?.code ?? ''

/** Signs the page in as the demo member with this number, from the first screen on. */
export async function anmelden(page: Page, velun: Velun, nummer: string): Promise<void> {
  await page.getByLabel('Handynummer').fill(nummer)
  await page.getByRole('button', { name: 'Code senden' }).click()
  await page.getByLabel('6-stelliger Code').fill(await gesendet(velun, nummer))
  await expect(page).toHaveURL(/matches/)
}

export async function gesendet(velun: Velun, nummer: string): Promise<string> {
  await expect.poll(() => code(velun, nummer)).toHaveLength(6)
  return code(velun, nummer)
}

export { expect }
