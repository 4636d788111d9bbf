/** Tells every text that is missing, misfit or called in the wrong way: `npx tsx scripts/texte-pruefen.ts`. */
import { CODES } from '../src/texts/sprachen'
import { aufrufFehler, ungelesen } from './texte/benutzung'
import { familienluecken } from './texte/familien'
import { istAlt, katalogLesen } from './texte/katalog'
import { deutschFehler, uebersetzungFehler } from './texte/textFehler'
import { dringend, offen, offenZeile } from './texte/uebersetzen'

const katalog = katalogLesen()
const { deutsch, zeilen, app, backend } = katalog

const fehler = [
  ...[...app.aufrufe, ...backend.aufrufe].flatMap((aufruf) =>
    aufrufFehler(aufruf, deutsch).map((was) => `${aufruf.ort}: ${aufruf.schluessel} ${was}`),
  ),
  ...familienluecken(deutsch).map((schluessel) => `${schluessel}: fehlt und wird berechnet`),
  ...[...deutsch].flatMap(([schluessel, text]) =>
    deutschFehler(text).map((was) => `de ${schluessel}: ${was}`),
  ),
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

const wartend = ungelesen(deutsch.keys(), (einer) => app.liest(einer) || backend.liest(einer))
console.log(
  `Warten auf ihren Bildschirm: ${[...wartend].map(([bereich, texte]) => `${bereich} ${texte.length}`).join(', ')}`,
)

for (const einer of fehler) console.error(einer)
console.log(fehler.length ? `${fehler.length} Fehler in den Texten` : 'Die Texte stimmen.')
process.exitCode = fehler.length ? 1 : 0
