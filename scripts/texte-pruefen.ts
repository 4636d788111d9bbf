/**
 * Tells every missing, unused or misfit text: `npx tsx scripts/texte-pruefen.ts`. After texts were deleted for
 * good, or written ahead of their screen, `--annehmen` takes the numbers as they now are.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { PAKETE, paketLaden } from '../src/texts/pakete'
import { CODES } from '../src/texts/sprachen'
import { fundstellen } from './texte/aufrufe'
import { aufrufFehler, ungelesen } from './texte/benutzung'
import { deutschFehler, uebersetzungFehler } from './texte/textFehler'
import { UNVERZICHTBAR } from './texte/unverzichtbar'
import { zeilen } from './texte/zeilen'

/**
 * What is unfinished and may only get better: how many German texts of a namespace still wait for their screen,
 * and how many texts each language has. (Counting those that a language lacks would blame everyone who adds a
 * German text, and miss a translation that gets lost meanwhile.) Each run notes what got better.
 */
interface Stand {
  ungelesen: Record<string, number>
  uebersetzt: Record<string, number>
}

const STAND = 'scripts/texte/stand.json'
const annehmen = process.argv.includes('--annehmen')

const fehler: string[] = []

const deutsch = zeilen(PAKETE.de ?? {})

function quellen() {
  return readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((pfad) => /\.tsx?$/.test(pfad) && !/^texts\b|\.test\.tsx?$/.test(pfad))
    .map((pfad) => ({ pfad: `src/${pfad}`, quelle: readFileSync(`src/${pfad}`, 'utf8') }))
}

function codePruefen(bisher: Stand['ungelesen']): Stand['ungelesen'] {
  const { aufrufe, liest } = fundstellen(quellen())
  for (const aufruf of aufrufe) {
    fehler.push(...aufrufFehler(aufruf, deutsch).map((was) => `${aufruf.ort}: ${aufruf.schluessel} ${was}`))
  }

  const neu: Stand['ungelesen'] = {}
  for (const [bereich, texte] of ungelesen(deutsch.keys(), liest)) {
    const erwartet = annehmen ? texte.length : (bisher[bereich] ?? 0)
    if (erwartet) neu[bereich] = Math.min(texte.length, erwartet)
    if (texte.length > erwartet) {
      fehler.push(`${bereich}: mehr als ${erwartet} Texte, die niemand liest: ${texte.join(', ')}`)
    }
  }
  return neu
}

function sprachePruefen(code: string, texte: Map<string, string>, bisher: number): number {
  for (const [schluessel, text] of texte) {
    const vorlage = deutsch.get(schluessel)
    const falsch = vorlage === undefined ? ['fehlt auf Deutsch'] : uebersetzungFehler(vorlage, text)
    fehler.push(...falsch.map((was) => `${code} ${schluessel}: ${was}`))
  }

  const fehlend = [...deutsch.keys()].filter((schluessel) => !texte.has(schluessel))
  const unverzichtbar = fehlend.filter((einer) => UNVERZICHTBAR.some((anfang) => einer.startsWith(anfang)))
  fehler.push(...unverzichtbar.map((schluessel) => `${code} ${schluessel}: fehlt und ist unverzichtbar`))
  console.log(`${code}: ${texte.size} Texte, ${fehlend.length} fehlen`)

  if (annehmen || texte.size >= bisher) return texte.size
  fehler.push(`${code}: ${bisher - texte.size} Übersetzungen sind verloren gegangen`)
  return bisher
}

async function pruefen() {
  const bisher: Stand = JSON.parse(readFileSync(STAND, 'utf8'))
  for (const [schluessel, text] of deutsch) {
    fehler.push(...deutschFehler(text).map((was) => `de ${schluessel}: ${was}`))
  }
  const neu: Stand = { ungelesen: codePruefen(bisher.ungelesen), uebersetzt: {} }
  for (const code of CODES.filter((sprache) => sprache !== 'de')) {
    await paketLaden(code)
    neu.uebersetzt[code] = sprachePruefen(code, zeilen(PAKETE[code] ?? {}), bisher.uebersetzt[code] ?? 0)
  }
  writeFileSync(STAND, `${JSON.stringify(neu, null, 2)}\n`)

  for (const einer of fehler) console.error(einer)
  console.log(fehler.length ? `${fehler.length} Fehler in den Texten` : 'Die Texte stimmen.')
  process.exitCode = fehler.length ? 1 : 0
}

pruefen()
