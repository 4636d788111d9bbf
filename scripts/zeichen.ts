/** Makes a font of the signs in use: the whole one is larger than all else that a first visit loads. */
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import subsetFont from 'subset-font'

const QUELLE = '@expo/vector-icons/build/vendor/react-native-vector-icons'
const ORDNER = 'src/platform/zeichen/gemacht'

const finden = createRequire(`${process.cwd()}/`).resolve
const alle: Record<string, number> = JSON.parse(
  readFileSync(finden(`${QUELLE}/glyphmaps/Ionicons.json`), 'utf8'),
)

async function machen() {
  const zeichen = Object.fromEntries(
    benutzt().map((name) => [name, String.fromCodePoint(alle[name] ?? 0)] as const),
  )
  // Whoever has loaded an earlier font knows by the name that this is another.
  const familie = `zeichen-${createHash('sha256').update(JSON.stringify(zeichen)).digest('hex').slice(0, 8)}`
  const liste = `${JSON.stringify({ familie, zeichen })}\n`
  if (existsSync(`${ORDNER}/zeichen.json`) && readFileSync(`${ORDNER}/zeichen.json`, 'utf8') === liste) return

  mkdirSync(ORDNER, { recursive: true })
  const schrift = readFileSync(finden(`${QUELLE}/Fonts/Ionicons.ttf`))
  const text = Object.values(zeichen).join('')
  schreiben('zeichen.ttf', await subsetFont(schrift, text, { targetFormat: 'sfnt' }))
  schreiben('zeichen.woff2', await subsetFont(schrift, text, { targetFormat: 'woff2' }))
  // Last, as it says that the fonts are there.
  schreiben('zeichen.json', liste)
}

/** Every word in quotes that names a sign; a few too many do no harm. */
function benutzt(): string[] {
  const worte = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((pfad) => /\.tsx?$/.test(pfad))
    .flatMap((pfad) => readFileSync(`src/${pfad}`, 'utf8').match(/(?<=['"`])[a-z][a-z0-9-]*(?=['"`])/g) ?? [])
  return [...new Set(worte)].filter((wort) => Object.hasOwn(alle, wort)).sort()
}

/** In one step, as bundles and tests may begin at the same time. */
function schreiben(name: string, inhalt: string | Buffer): void {
  const unfertig = `${ORDNER}/${name}.${process.pid}`
  writeFileSync(unfertig, inhalt)
  renameSync(unfertig, `${ORDNER}/${name}`)
}

machen()
