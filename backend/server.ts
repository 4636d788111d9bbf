import { serve } from '@hono/node-server'
import { app } from './app'
import { lagerImOrdner } from './lager'

const port = Number(process.env.PORT ?? 8080) + 1
const lager = lagerImOrdner(process.env.DATEN ?? 'daten')

serve({ fetch: app(lager).fetch, port, hostname: '127.0.0.1' }, () => {
  console.log(`Backend: http://localhost:${port}`)
})

// Exiting in order lets the last change be written.
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => process.exit(0))
