import { mkdirSync, rmSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { serve } from '@hono/node-server'
import { app } from './app/app'
import { neuVerbunden } from './app/reihum'
import { faelligesTun } from './faellig'
import { lagerImOrdner } from './lager/lager'

const port = Number(process.env.PORT ?? 8080) + 1
const ordner = resolve(process.env.DATEN ?? 'daten')
const lager = lagerImOrdner(ordner)

// What members send lies here while it is worked on: nobody else reads it, and after a crash it goes.
const unterwegs = join(ordner, 'unterwegs')
rmSync(unterwegs, { recursive: true, force: true })
mkdirSync(unterwegs)
process.env.TMPDIR = unterwegs

// As a back end answers that is not ours.
const nurVertrag = Boolean(process.env.NUR_VERTRAG)

const server = serve({ fetch: app(lager, { nurVertrag }).fetch, port, hostname: '127.0.0.1' }, () => {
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
