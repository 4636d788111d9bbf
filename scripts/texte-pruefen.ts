/** Tells every text that is missing, misfit or called in the wrong way: `npx tsx scripts/texte-pruefen.ts`. */
import { CODES } from '../src/texts/sprachen'
import { aufrufFehler } from './texte/benutzung'
import { familienluecken, inFamilie } from './texte/familien'
import { istAlt, katalogLesen } from './texte/katalog'
import { deutschFehler, uebersetzungFehler } from './texte/textFehler'
import { dringend, offen, offenZeile } from './texte/uebersetzen'

const katalog = katalogLesen()
const { deutsch, zeilen, app, backend } = katalog

const fehler = [
  ...[...app.aufrufe, ...backend.aufrufe].flatMap((aufruf) =>
    aufrufFehler(aufruf, deutsch).map((was) => `${aufruf.ort}: ${aufruf.schluessel} ${was}`),
  ),
  ...[...app.berechnete, ...backend.berechnete]
    .filter(({ anfang }) => !inFamilie(anfang))
    .map(({ ort, anfang }) => `${ort}: «${anfang}…» fehlt in scripts/texte/familien.ts`),
  ...familienluecken(deutsch).map((schluessel) => `${schluessel}: fehlt und wird berechnet`),
  ...[...deutsch].flatMap(([schluessel, text]) =>
    deutschFehler(text).map((was) => `de ${schluessel}: ${was}`),
  ),
  ...[...deutsch.keys()]
    .filter((schluessel) => !app.liest(schluessel) && !backend.liest(schluessel))
    .map((schluessel) => `${schluessel}: liest niemand mehr`),
]

for (const code of CODES) {
  if (code === 'de') continue
  for (const [schluessel, zeile] of zeilen) {
    const vorlage = deutsch.get(schluessel)
    const text = zeile[code]
    if (vorlage === undefined) fehler.push(`${schluessel}: fehlt auf Deutsch`)
    else if (text !== undefined && !istAlt(zeile, vorlage, code)) {
      fehler.push(...uebersetzungFehler(vorlage, text).map((was) => `${code} ${schluessel}: ${was}`))
    }
  }
  const luecken = offen(katalog, code)
  fehler.push(
    ...dringend(luecken).map(
      (schluessel) => `${code} ${schluessel}: ist unverzichtbar und fehlt oder ist alt`,
    ),
  )
  console.log(offenZeile(code, luecken))
}

for (const einer of fehler) console.error(einer)
console.log(fehler.length ? `${fehler.length} Fehler in den Texten` : 'Die Texte stimmen.')
process.exitCode = fehler.length ? 1 : 0
