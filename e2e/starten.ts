import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { type ServerType, serve } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { app } from '../backend/app'
import { type Lager, lagerImSpeicher } from '../backend/lager'

/** The built app and a back end of its own, which may be stopped and started. */
export interface Velun {
  lager: Lager
  adresse: string
  starten: () => Promise<void>
  stoppen: () => Promise<void>
  beenden: () => Promise<void>
}

/** Serves the app, as built into `ordner`, on this port and its back end on the next. */
export async function velunStarten(port: number, ordner = 'dist/web'): Promise<Velun> {
  const seiten = new Hono()
  seiten.use('*', serveStatic({ root: ordner }))
  seiten.get('*', (c) => c.html(readFileSync(join(ordner, 'index.html'), 'utf8')))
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
    beenden: async () => {
      await velun.stoppen()
      await schliessen(web)
    },
  }
  await velun.starten()
  return velun
}

const hoeren = (fetch: Hono['fetch'], port: number) =>
  new Promise<ServerType>((fertig) => {
    const server = serve({ fetch, port, hostname: '127.0.0.1' }, () => fertig(server))
  })

const schliessen = (server: ServerType) =>
  new Promise<void>((fertig) => {
    server.close(() => fertig())
    if ('closeAllConnections' in server) server.closeAllConnections()
  })
