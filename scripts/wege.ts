/** Lists the routes that still have no screen of their own, for `steht`. */
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'

const ORDNER = 'src/shell/wege/gemacht'
const DATEI = `${ORDNER}/offen.json`

const offen = readdirSync('src/app', { recursive: true, encoding: 'utf8' })
  .filter((name) => name.endsWith('.tsx') && readFileSync(`src/app/${name}`, 'utf8').includes('/NochNicht'))
  .map((name) => `/${name.replaceAll('\\', '/').replace(/\.tsx$/, '')}`)
  .sort()

const liste = `${JSON.stringify(offen)}\n`
if (!existsSync(DATEI) || readFileSync(DATEI, 'utf8') !== liste) {
  mkdirSync(ORDNER, { recursive: true })
  // In one step, as bundles and tests may begin at the same time.
  writeFileSync(`${DATEI}.${process.pid}`, liste)
  renameSync(`${DATEI}.${process.pid}`, DATEI)
}
