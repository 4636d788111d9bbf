import { serve } from '@hono/node-server'
import { app } from './app/app'
import { neuVerbunden } from './app/reihum'
import { faelligesTun } from './faellig'
import { lagerImOrdner } from './lager/lager'

const port = Number(process.env.PORT ?? 8080) + 1
const lager = lagerImOrdner(process.env.DATEN ?? 'daten')

const server = serve({ fetch: app(lager).fetch, port, hostname: '127.0.0.1' }, () => {
  console.log(`Backend: http://localhost:${port}`)
})
server.on('connection', neuVerbunden)

// Some things fall due while nobody calls.
setInterval(() => {
  const sichern = lager.beginnen()
  faelligesTun(lager)
  try {
    sichern()
  } catch {
    // Already logged; it is due again a second later.
  }
}, 1000)
