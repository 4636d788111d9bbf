/**
 * Writes what the back end paints letters and emojis with, so that no server needs fonts. The packages are large and
 * needed for this alone: `npm i --no-save fontkit @expo-google-fonts/{roboto,noto-serif,roboto-mono} @iconify-json/noto
 * country-flag-icons`, then `npx tsx scripts/malschrift.ts`.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { dirname, join } from 'node:path'
import { brotliCompressSync, constants } from 'node:zlib'
import type { Malschrift } from '../backend/media/malen/zeichen'

interface Glyphe {
  id: number
  advanceWidth: number
  path: { toSVG: () => string }
}

interface Schriftdatei {
  unitsPerEm: number
  ascent: number
  descent: number
  glyphForCodePoint: (zeichen: number) => Glyphe
}

const paket = createRequire(`${process.cwd()}/`)
const json = (datei: string) => JSON.parse(readFileSync(paket.resolve(datei), 'utf8'))

/** What phones show for each of them. */
const SCHRIFTEN = {
  sans: 'roboto/800ExtraBold/Roboto_800ExtraBold.ttf',
  serif: 'noto-serif/700Bold_Italic/NotoSerif_700Bold_Italic.ttf',
  mono: 'roboto-mono/700Bold/RobotoMono_700Bold.ttf',
}

/** Latin, Greek and Cyrillic letters, and the signs between them. */
const BEREICHE = [
  [0x20, 0x7e],
  [0xa0, 0x24f],
  [0x370, 0x52f],
  [0x1e00, 0x1eff],
  [0x2010, 0x2044],
  [0x20a0, 0x20bf],
  [0x2116, 0x2122],
] as const

function schrift(datei: string): Malschrift {
  const { unitsPerEm, ascent, descent, glyphForCodePoint } = offen(datei)
  const zeichen: Malschrift['zeichen'] = {}
  for (const [von, bis] of BEREICHE) {
    for (let code = von; code <= bis; code++) {
      const glyphe = glyphForCodePoint(code)
      if (glyphe.id) zeichen[String.fromCodePoint(code)] = [glyphe.advanceWidth, glyphe.path.toSVG()]
    }
  }
  return { em: unitsPerEm, oben: ascent, unten: -descent, zeichen }
}

function offen(datei: string): Schriftdatei {
  const gelesen = paket('fontkit').openSync(paket.resolve(`@expo-google-fonts/${datei}`))
  return {
    unitsPerEm: gelesen.unitsPerEm,
    ascent: gelesen.ascent,
    descent: gelesen.descent,
    glyphForCodePoint: (zeichen) => gelesen.glyphForCodePoint(zeichen),
  }
}

function emojis(): [code: string, bild: string][] {
  const { icons, aliases = {} } = json('@iconify-json/noto/icons.json')
  const namen: Record<string, string> = json('@iconify-json/noto/chars.json')
  return Object.entries(namen).flatMap(([code, name]) => {
    const bild = icons[name] ?? icons[aliases[name]?.parent]
    return bild ? [[code.replaceAll('-fe0f', ''), bild.body]] : []
  })
}

const BUCHSTABE_A = 0x1f1e6

/** The emojis lack those of countries, two letters each; England, Scotland and Wales are a black one with tags. */
function flaggen(): [code: string, bild: string][] {
  const ordner = join(dirname(paket.resolve('country-flag-icons/package.json')), '3x2')
  return readdirSync(ordner).flatMap((datei) => {
    const [, land = '', teil] = /^([A-Z]{2})(?:-(ENG|SCT|WLS))?\.svg$/.exec(datei) ?? []
    if (!land) return []
    const code = teil
      ? [
          0x1f3f4,
          ...[...`${land}${teil}`.toLowerCase()].map((eines) => 0xe0000 + eines.charCodeAt(0)),
          0xe007f,
        ]
      : [...land].map((eines) => BUCHSTABE_A + eines.charCodeAt(0) - 65)
    const svg = readFileSync(join(ordner, datei), 'utf8').trim()
    return [
      [
        code.map((eines) => eines.toString(16)).join('-'),
        svg.replace(/^<svg[^>]*(viewBox="[^"]*")[^>]*>/, '<svg x="2" y="22" width="124" height="84" $1>'),
      ] as [string, string],
    ]
  })
}

/** Several lie in one picture: what one refers to must not be another's. */
const eigeneNamen = ([code, bild]: [string, string], n: number): [string, string] => {
  const namen = [...new Set([...bild.matchAll(/ id="([^"]+)"/g)].map(([, name = '']) => name))]
  return [code, namen.reduce((bisher, name, i) => bisher.replaceAll(name, `e${n}-${i}`), bild)]
}

const bilder = [...emojis(), ...flaggen()].map(eigeneNamen)
const stellen: Record<string, [ab: number, bis: number]> = {}
let ab = 0
for (const [code, bild] of bilder) {
  const laenge = Buffer.byteLength(bild)
  stellen[code] = [ab, ab + laenge]
  ab += laenge
}
const schriften = Object.fromEntries(Object.entries(SCHRIFTEN).map(([name, datei]) => [name, schrift(datei)]))
const inhalt = `${JSON.stringify({ schriften, stellen })}\n${bilder.map(([, bild]) => bild).join('')}`
const params = { [constants.BROTLI_PARAM_QUALITY]: 11, [constants.BROTLI_PARAM_LGWIN]: 24 }
writeFileSync('backend/media/malen/zeichen.br', brotliCompressSync(inhalt, { params }))
