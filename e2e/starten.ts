import { readFileSync } from 'node:fs'
import { createServer, type RequestListener, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { getRequestListener } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { app } from '../backend/app/app'
import { gegeben } from '../backend/gegeben'
import { type Lager, lagerImSpeicher } from '../backend/lager/lager'
import weiterreichen from '../scripts/weiterreichen'

/** The built app and a back end of its own, which may be filled, and out of reach for a while. */
export interface Velun extends ReturnType<typeof gegeben> {
  lager: Lager
  /** The app's. */
  adresse: string
  /** The back end's. */
  backend: string
  stoppen: () => void
  starten: () => void
  beenden: () => void
}

/** Serves the app, as built into `ordner`, with its back end behind it: one port above, as in development. */
export async function velunStarten(ordner = 'dist/web', wie = { nurVertrag: false }): Promise<Velun> {
  const lager = lagerImSpeicher()
  const [web, backend] = await nebeneinander(seiten(ordner), getRequestListener(app(lager, wie).fetch))
  const port = portVon(web)

  // It keeps its port while stopped: another run on this machine could take it.
  let gestoppt = false
  backend.on('connection', (leitung) => {
    if (gestoppt) leitung.destroy()
  })
  return {
    ...gegeben(lager.zustand),
    lager,
    adresse: `http://localhost:${port}`,
    backend: `http://localhost:${port + 1}`,
    stoppen: () => {
      gestoppt = true
      leitungenTrennen(backend)
    },
    starten: () => {
      gestoppt = false
    },
    beenden: () => {
      for (const server of [web, backend]) schliessen(server)
    },
  }
}

/** What whoever serves the app has to say with each of its files: `public/_headers`, as common hosts read it. */
const koepfeAus = (ordner: string): [name: string, wert: string][] =>
  [...readFileSync(join(ordner, '_headers'), 'utf8').matchAll(/^ +([\w-]+): (.+)$/gm)].map(
    ([, name = '', wert = '']) => [name, wert],
  )

function seiten(ordner: string): RequestListener {
  const seiten = new Hono()
  const koepfe = koepfeAus(ordner)
  seiten.use('*', async (c, next) => {
    await next()
    // Here our own back end, one port above, stands in for Google, and for all that one reads by https.
    const { hostname, port } = new URL(c.req.url)
    const backend = `http://${hostname}:${Number(port) + 1}`
    for (const [name, wert] of koepfe)
      c.res.headers.set(
        name,
        wert.replace(/https:\/\/accounts\.google\.com[\w/]*|(?<= )https:(?=[ ;])/g, backend),
      )
  })
  seiten.use('*', serveStatic({ root: ordner }))
  seiten.get('*', (c) => c.html(readFileSync(join(ordner, 'index.html'), 'utf8')))
  const zeigen = getRequestListener(seiten.fetch)
  return (anfrage, antwort) => void (weiterreichen(anfrage, antwort) || zeigen(anfrage, antwort))
}

/** Two servers on free ports next to each other. */
async function nebeneinander(erster: RequestListener, zweiter: RequestListener): Promise<[Server, Server]> {
  for (;;) {
    const unten = await hoeren(erster, 0)
    const oben = await hoeren(zweiter, portVon(unten) + 1).catch(() => undefined)
    if (oben) return [unten, oben]
    schliessen(unten)
  }
}

const hoeren = (antworten: RequestListener, port: number) =>
  new Promise<Server>((fertig, besetzt) => {
    const server = createServer(antworten)
    server.once('error', besetzt)
    server.listen(port, '127.0.0.1', () => fertig(server))
  })

const portVon = (server: Server) => (server.address() as AddressInfo).port

function schliessen(server: Server): void {
  server.close()
  leitungenTrennen(server)
}

function leitungenTrennen(server: Server): void {
  server.closeAllConnections()
}
