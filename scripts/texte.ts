/**
 * `npm run texte` makes the language packages from the code and the tables in src/texts.
 * `npm run texte -- offen` writes what is still to be translated, a file a language, for a translator to fill.
 * `npm run texte -- fuellen FILE …` takes the filled files back.
 */
import { katalogLesen } from './texte/katalog'
import { paketeSchreiben } from './texte/pakete'
import { tabellenSchreiben } from './texte/tabellen'
import { fuellen, offenSchreiben } from './texte/uebersetzen'

const [auftrag, ...dateien] = process.argv.slice(2)
const katalog = katalogLesen()

if (auftrag === 'offen') offenSchreiben(katalog)
if (auftrag === 'fuellen') {
  fuellen(katalog, dateien)
  tabellenSchreiben(katalog.zeilen)
}
paketeSchreiben(katalog)
