import type { ProfilAuswahl } from '../../src/profile/typen'
import { TIEFERE_FRAGEN } from '../../src/texts/kennungen/tiefereFragen'
import { istSprache, type Sprache } from '../../src/texts/sprachen'
import { modul } from '../umgebung'
import { LISTEN, SPRACHWERTE } from './listen'
import { regionstexte } from './regionen'
import { AUSWAHLTEXTE } from './texte/auswahltexte'

export const auswahl = modul()

auswahl.get('/profil/auswahl', (c) => {
  const lang = c.req.query('lang')
  return c.json<ProfilAuswahl>({
    ...LISTEN,
    tiefer: TIEFERE_FRAGEN,
    texte: texte(istSprache(lang) ? lang : 'de'),
  })
})

function texte(sprache: Sprache): Record<string, string> {
  const namen = new Intl.DisplayNames(sprache, { type: 'language' })
  const sprachen = SPRACHWERTE.map((code) => [code, grossgeschrieben(namen.of(code) ?? code, sprache)])
  return { ...regionstexte(sprache), ...Object.fromEntries(sprachen), ...AUSWAHLTEXTE[sprache] }
}

const grossgeschrieben = (wort: string, sprache: Sprache) =>
  wort.charAt(0).toLocaleUpperCase(sprache) + wort.slice(1)
