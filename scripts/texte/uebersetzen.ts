import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { basename } from 'node:path'
import { CODES, istSprache, type Sprache } from '../../src/texts/sprachen'
import { istAlt, type Katalog } from './katalog'
import { fingerabdruck, type Zeile } from './tabellen'
import { uebersetzungFehler } from './textFehler'
import { istUnverzichtbar } from './unverzichtbar'

const ORDNER = 'uebersetzen'

/** How each language calls the app's own words. */
const WOERTER = 'src/texts/woerter'

/** What a translator gets for each key, and fills in. */
interface Luecke {
  deutsch: string
  /** The translation of the German text as it was before. */
  bisher?: string
  neu: string
}

type Stapel = Record<string, Luecke>

/** What a translator works with. */
interface Auftrag {
  woerter: Record<string, string>
  texte: Stapel
}

/** What a language lacks, or has only from an earlier German text. */
export function offen({ deutsch, zeilen }: Katalog, code: Sprache): Stapel {
  const stapel: Stapel = {}
  for (const schluessel of [...deutsch.keys()].sort()) {
    const vorlage = deutsch.get(schluessel) ?? ''
    const zeile = zeilen.get(schluessel)
    const bisher = zeile?.[code]
    if (zeile && bisher && !istAlt(zeile, vorlage, code)) continue
    stapel[schluessel] = { deutsch: vorlage, ...(bisher && { bisher }), neu: '' }
  }
  return stapel
}

export const offenZeile = (code: Sprache, stapel: Stapel): string => {
  const luecken = Object.values(stapel)
  const alt = luecken.filter(({ bisher }) => bisher).length
  return `${code}: ${luecken.length - alt} Übersetzungen fehlen, ${alt} sind alt`
}

export function offenSchreiben(katalog: Katalog): void {
  mkdirSync(ORDNER, { recursive: true })
  for (const code of CODES) {
    if (code === 'de') continue
    const stapel = offen(katalog, code)
    const woerter = JSON.parse(readFileSync(`${WOERTER}/${code}.json`, 'utf8'))
    const auftrag: Auftrag = { woerter, texte: stapel }
    writeFileSync(`${ORDNER}/${code}.json`, `${JSON.stringify(auftrag, null, 2)}\n`)
    console.log(`${ORDNER}/${offenZeile(code, stapel)}`)
  }
}

/** Takes over what was filled in and fits; tells of the rest. */
export function fuellen(katalog: Katalog, dateien: string[]): void {
  for (const datei of dateien) {
    const code = basename(datei, '.json')
    if (!istSprache(code) || code === 'de') throw new Error(`${datei}: heisst nicht wie eine Sprache`)
    const { texte }: Auftrag = JSON.parse(readFileSync(datei, 'utf8'))
    const fehler = uebernehmen(katalog, code, texte)
    for (const einer of fehler) console.error(`${code} ${einer}`)
    if (fehler.length) process.exitCode = 1
  }
}

export function uebernehmen({ deutsch, zeilen }: Katalog, code: Sprache, stapel: Stapel): string[] {
  return Object.entries(stapel).flatMap(([schluessel, luecke]) => {
    if (!luecke.neu) return []
    const vorlage = deutsch.get(schluessel)
    if (vorlage !== luecke.deutsch) return [`${schluessel}: der deutsche Text ist inzwischen ein anderer`]
    const falsch = uebersetzungFehler(vorlage, luecke.neu)
    if (falsch.length) return falsch.map((was) => `${schluessel}: ${was}`)
    zeilen.set(schluessel, mitUebersetzung(zeilen.get(schluessel) ?? {}, vorlage, code, luecke.neu))
    return []
  })
}

function mitUebersetzung(zeile: Zeile, vorlage: string, code: Sprache, text: string): Zeile {
  const alt = CODES.filter(
    (eine) => eine !== 'de' && eine !== code && zeile[eine] && istAlt(zeile, vorlage, eine),
  )
  return {
    ...zeile,
    de: vorlage,
    [code]: text,
    von: fingerabdruck(vorlage),
    veraltet: alt.join(' ') || undefined,
  }
}

/** Consents and warnings that a language lacks: these can't wait for the next batch. */
export const dringend = (stapel: Stapel): string[] => Object.keys(stapel).filter(istUnverzichtbar)
