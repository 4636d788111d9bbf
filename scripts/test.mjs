// `npm test`: everything that must hold before a change lands, on a fresh machine too.
import { spawn } from 'node:child_process'
import { constants, setPriority } from 'node:os'
import { chromiumFinden } from './chromium.mjs'
import { einrichten } from './einrichten.mjs'

einrichten()

const env = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  CI: '1',
  CHROMIUM: chromiumFinden(),
  // The doctor leaves out what it would ask the internet.
  EXPO_DOCTOR_SKIP_DEPENDENCY_VERSION_CHECK: '1',
  EXPO_DOCTOR_ENABLE_DIRECTORY_CHECK: '0',
  EXPO_DOCTOR_WARN_ON_NETWORK_ERRORS: '1',
}

/** Runs a command as soon as the step before it has passed; resolves to whether it passed itself. */
async function schritt(name, befehl, davor, rang) {
  if (davor && !(await davor)) {
    console.log(`✗ ${name} (not run)`)
    return false
  }
  const beginn = Date.now()
  const [programm, ...args] = befehl.split(' ')
  const teil = spawn(programm, args, { env, shell: process.platform === 'win32' })
  if (rang && teil.pid) setPriority(teil.pid, rang)
  let ausgabe = ''
  for (const strom of [teil.stdout, teil.stderr]) strom.on('data', (stueck) => (ausgabe += stueck))
  const code = await new Promise((fertig) => {
    teil.once('error', (fehler) => fertig(fehler.message))
    teil.once('close', fertig)
  })
  console.log(`${code === 0 ? '✓' : '✗'} ${name} (${Math.round((Date.now() - beginn) / 1000)} s)`)
  if (code !== 0) console.log(ausgabe, code)
  else if (/^ +\d+ flaky$/m.test(ausgabe)) console.log(ausgabe.slice(ausgabe.search(/^ +\d+ flaky$/m)))
  return code === 0
}

/** Takes what the roads leave of the machine: they take longest, and on a crowded one their taps get lost. */
const nebenher = (name, befehl, davor) =>
  schritt(name, befehl, davor, constants.priority.PRIORITY_BELOW_NORMAL)

const routen = schritt('route types', 'expo customize tsconfig.json')
// The roads take longest, so what they need comes first, and nothing else holds them up.
const web = schritt('web bundle', 'expo export -p web --source-maps external --output-dir dist/web', routen)
const ergebnisse = await Promise.all([
  routen,
  web,
  schritt('roads in a browser', 'playwright test --config e2e/playwright.config.ts', web),
  // The native compiler checks in a second; "typescript" 6 stays for syntax trees in scripts and for Expo. It reads what
  // is made before the bundle.
  nebenher('types', 'node node_modules/typescript7/bin/tsc --noEmit', web),
  nebenher('style', 'biome check', routen),
  nebenher('rules', 'tsx scripts/regeln.ts', routen),
  nebenher('texts', 'tsx scripts/texte-pruefen.ts', routen),
  nebenher('unit tests', 'jest', routen),
  nebenher('phone build', 'expo-doctor', routen),
  nebenher('android bundle', 'expo export -p android --output-dir dist/android', web),
])
const gut = ergebnisse.filter(Boolean).length
console.log(`${gut} passed, ${ergebnisse.length - gut} failed`)
process.exit(gut === ergebnisse.length ? 0 : 1)
