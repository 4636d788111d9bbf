// `npm test`: everything that must hold before a change lands, on a fresh machine too.
import { spawn } from 'node:child_process'
import { chromiumFinden } from './chromium.mjs'
import { einrichten } from './einrichten.mjs'

einrichten()

const chromium = chromiumFinden()
const expo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' }
const npx = (...args) => ['npx', ['--no-install', ...args]]

// The route types must be there before the compiler looks, the web bundle before the browser does.
const runden = [
  [['route types', npx('expo', 'customize', 'tsconfig.json')]],
  [
    ['types', npx('tsc', '--noEmit')],
    ['style', npx('biome', 'check')],
    ['rules', npx('tsx', 'scripts/regeln.ts')],
    ['texts', npx('tsx', 'scripts/texte-pruefen.ts')],
    ['unit tests', npx('jest')],
    ['web bundle', npx('expo', 'export', '-p', 'web', '--output-dir', 'dist/web')],
  ],
  [
    ['android bundle', npx('expo', 'export', '-p', 'android', '--output-dir', 'dist/android')],
    ['roads in a browser', npx('playwright', 'test', '--config', 'e2e/playwright.config.ts')],
  ],
]

function laufen([name, [befehl, args]]) {
  return new Promise((fertig) => {
    const beginn = Date.now()
    let ausgabe = ''
    const teil = spawn(befehl, args, { env: { ...process.env, ...expo, CHROMIUM: chromium } })
    for (const strom of [teil.stdout, teil.stderr]) strom.on('data', (stueck) => (ausgabe += stueck))
    teil.on('close', (code) => {
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${Math.round((Date.now() - beginn) / 1000)} s)`)
      if (code !== 0) console.log(ausgabe)
      fertig(code === 0)
    })
  })
}

const ergebnisse = []
for (const runde of runden) ergebnisse.push(...(await Promise.all(runde.map(laufen))))
const gut = ergebnisse.filter(Boolean).length
console.log(`${gut} passed, ${ergebnisse.length - gut} failed`)
process.exit(gut === ergebnisse.length ? 0 : 1)
