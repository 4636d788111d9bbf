/** Writes the country names and short weekdays of every language, as this Node knows them. */
import { LAENDER } from '../src/texts/kennungen/laender'
import { SPRACHEN } from '../src/texts/sprachen'
import { fingerabdruck, tabellenLesen, tabellenSchreiben } from './texte/tabellen'

const MONTAG = Date.UTC(2024, 0, 1)
const TAG = 24 * 60 * 60 * 1000

const zeilen = tabellenLesen()

function schreiben(schluessel: string, text: (locale: string) => string | undefined) {
  const texte = Object.fromEntries(SPRACHEN.map(({ code, locale }) => [code, text(locale)]))
  zeilen.set(schluessel, { ...texte, von: fingerabdruck(texte.de ?? '') })
}

for (const land of LAENDER) {
  schreiben(`land.${land}`, (locale) => new Intl.DisplayNames(locale, { type: 'region' }).of(land))
}
for (let tag = 0; tag < 7; tag++) {
  schreiben(`planer.wt_${tag}`, (locale) =>
    new Intl.DateTimeFormat(locale, { weekday: 'short', timeZone: 'UTC' }).format(MONTAG + tag * TAG),
  )
}
tabellenSchreiben(zeilen)
