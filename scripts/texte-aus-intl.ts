/** Writes the country names of every language, as this Node knows them. */
import { LAENDER } from '../src/texts/kennungen/laender'
import { SPRACHEN } from '../src/texts/sprachen'
import { fingerabdruck, tabellenLesen, tabellenSchreiben } from './texte/tabellen'

const zeilen = tabellenLesen()

function schreiben(schluessel: string, text: (locale: string) => string | undefined) {
  const texte = Object.fromEntries(SPRACHEN.map(({ code, locale }) => [code, text(locale)]))
  zeilen.set(schluessel, { ...texte, von: fingerabdruck(texte.de ?? '') })
}

for (const land of LAENDER) {
  schreiben(`land.${land}`, (locale) => new Intl.DisplayNames(locale, { type: 'region' }).of(land))
}
tabellenSchreiben(zeilen)
