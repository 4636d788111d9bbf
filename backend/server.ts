import { serve } from '@hono/node-server'
import { app } from './app/app'
import { faelligesTun } from './faellig'
import { lagerImOrdner } from './lager/lager'

const port = Number(process.env.PORT ?? 8080) + 1
const lager = lagerImOrdner(process.env.DATEN ?? 'daten')

serve({ fetch: app(lager).fetch, port, hostname: '127.0.0.1' }, () => {
  console.log(`Backend: http://localhost:${port}`)
})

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
