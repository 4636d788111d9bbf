// `npm start [-- --neu]`: the back end and the app, ready to be tried in a browser.
import { spawn } from 'node:child_process'
import { rmSync } from 'node:fs'
import { createRequire } from 'node:module'
import { createServer } from 'node:net'
import { setTimeout as warten } from 'node:timers/promises'
import { einrichten } from './einrichten.mjs'
import machen from './machen.js'

einrichten()

const port = Number(process.env.PORT ?? 8080)
const frei = (port) =>
  new Promise((fertig) => {
    const probe = createServer()
    probe.once('error', () => fertig(false))
    probe.listen(port, () => probe.close(() => fertig(true)))
  })
for (const noetig of [port, port + 1]) {
  if (await frei(noetig)) continue
  console.error(`Port ${noetig} is in use. Start with two others: PORT=${port + 10} npm start`)
  process.exit(1)
}

// Here, as the back end starts again with every change of its code.
if (process.argv.includes('--neu')) rmSync(process.env.DATEN ?? 'daten', { recursive: true, force: true })

const paket = createRequire(import.meta.url)
const node = (programm, ...args) =>
  spawn('node', [programm, ...args], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: {
      ...process.env,
      PORT: String(port),
      BROWSER: 'none',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
    },
  })

const textquellen = ['src/**/*.{ts,tsx}', 'src/texts/*.json', 'backend/**/*.ts'].flatMap((eine) => [
  '--include',
  eine,
])

// The back end can't begin without them.
machen()

const teile = [
  // Each change of a text makes the packages anew, each new sign the font.
  node(paket.resolve('tsx/cli'), 'watch', '--clear-screen=false', ...textquellen, 'scripts/texte.ts'),
  node(paket.resolve('tsx/cli'), 'watch', '--clear-screen=false', ...textquellen, 'scripts/zeichen.ts'),
  node(paket.resolve('tsx/cli'), 'watch', '--clear-screen=false', 'backend/server.ts'),
  node(paket.resolve('expo/bin/cli'), 'start', '--web', '--port', String(port)),
]

function beenden(code) {
  for (const teil of teile) teil.kill()
  process.exit(code)
}
for (const teil of teile) teil.once('exit', (code) => beenden(code ?? 1))
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => beenden(0))

const antwortet = (adresse) =>
  fetch(adresse).then(
    (antwort) => antwort.ok,
    () => false,
  )
while (
  !(await antwortet(`http://localhost:${port}`)) ||
  !(await antwortet(`http://localhost:${port + 1}/dev`))
) {
  await warten(300)
}
const mitglieder = await (await fetch(`http://localhost:${port + 1}/dev/mitglieder`)).json()
console.log(`
VELUN is running.

  App     http://localhost:${port}
  Codes   http://localhost:${port + 1}/dev

Sign in with the number of a demo member; the code stands on the second page.

${mitglieder.map(({ nummer, name, besonders = '' }) => `  ${nummer}  ${name.padEnd(8)} ${besonders}`).join('\n')}
`)
