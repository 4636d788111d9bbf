/** Tells every missing, unused or misfit text: `npx tsx scripts/texte-pruefen.ts`. */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { PAKETE, paketLaden } from '../src/texts/pakete'
import { SPRACHEN } from '../src/texts/sprachen'
import { fundstellen } from './texte/aufrufe'
import { aufrufFehler, benutzungsFehler } from './texte/benutzung'
import { ERWARTET } from './texte/erwartet'
import { deutschFehler, uebersetzungFehler } from './texte/textFehler'
import { UNVERZICHTBAR } from './texte/unverzichtbar'
import { zeilen } from './texte/zeilen'

/**
 * How many texts each language has. The number may only rise, so that no translation gets lost; what is missing
 * is told but not held against anyone, or no screen could add a German text before its ten translations.
 */
const STAND = 'scripts/texte/stand.json'

const deutsch = zeilen(PAKETE.de ?? {})

function codeFehler(): string[] {
  const dateien = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((pfad) => /\.tsx?$/.test(pfad) && !/^texts\b|\.test\.tsx?$/.test(pfad))
    .map((pfad) => ({ pfad: `src/${pfad}`, quelle: readFileSync(`src/${pfad}`, 'utf8') }))
  const { aufrufe, liest } = fundstellen(dateien)
  return [
    ...aufrufe.flatMap((aufruf) =>
      aufrufFehler(aufruf, deutsch).map((fehler) => `${aufruf.ort}: ${aufruf.schluessel} ${fehler}`),
    ),
    ...benutzungsFehler(deutsch, liest, ERWARTET),
  ]
}

function sprachFehler(code: string, texte: Map<string, string>, vorher: number): string[] {
  const fehlend = [...deutsch.keys()].filter((schluessel) => !texte.has(schluessel))
  console.log(`${code}: ${texte.size} Texte, ${fehlend.length} fehlen`)
  const fehler = [...texte].flatMap(([schluessel, text]) => {
    const vorlage = deutsch.get(schluessel)
    const was = vorlage === undefined ? ['hat keine deutsche Zeile'] : uebersetzungFehler(vorlage, text)
    return was.map((eines) => `${code} ${schluessel}: ${eines}`)
  })
  for (const schluessel of fehlend) {
    if (UNVERZICHTBAR.some((anfang) => schluessel.startsWith(anfang))) {
      fehler.push(`${code} ${schluessel}: fehlt, ohne diesen Text darf die Sprache nicht angeboten werden`)
    }
  }
  if (texte.size < vorher) {
    fehler.push(
      `${code}: ${vorher - texte.size} Übersetzungen verloren. Ging der deutsche Text mit, senke ${STAND}`,
    )
  }
  return fehler
}

async function pruefen() {
  const fehler = [...deutsch].flatMap(([schluessel, text]) =>
    deutschFehler(text).map((eines) => `de ${schluessel}: ${eines}`),
  )
  fehler.push(...codeFehler())

  const vorher: Record<string, number> = JSON.parse(readFileSync(STAND, 'utf8'))
  const stand = { ...vorher }
  for (const { code } of SPRACHEN.filter((sprache) => sprache.code !== 'de')) {
    await paketLaden(code)
    const texte = zeilen(PAKETE[code] ?? {})
    fehler.push(...sprachFehler(code, texte, vorher[code] ?? 0))
    stand[code] = Math.max(texte.size, vorher[code] ?? 0)
  }
  writeFileSync(STAND, `${JSON.stringify(stand, null, 2)}\n`)

  for (const eines of fehler) console.error(eines)
  console.log(fehler.length ? `${fehler.length} Fehler in den Texten` : 'Die Texte stimmen.')
  process.exitCode = fehler.length ? 1 : 0
}

pruefen()
