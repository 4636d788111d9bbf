import type { Wunschauswahl } from '../../src/profile/typen'
import { GEWICHTE, PRAEFERENZEN } from '../../src/texts/kennungen/praeferenzen'
import { TIEFERE_FRAGEN } from '../../src/texts/kennungen/tiefereFragen'
import {
  BEDUERFNISSE,
  BEZIEHUNGSMODELL,
  GRENZEN,
  LEBENSSTIL,
  ORIENTIERUNG,
  VORLIEBEN,
  WUNSCHWAHL,
} from '../../src/texts/kennungen/wunschwahl'
import { istSprache, type Sprache } from '../../src/texts/sprachen'
import { istFreizeit, THEMENTABELLE } from '../rooms/themen'
import { inSprache, t } from '../texte'
import { mitgliedZu, modul } from '../umgebung'
import { LISTEN, SPRACHWERTE } from './listen'
import { regionenAb, regionstexte } from './regionen'
import { AUSWAHLTEXTE } from './texte/auswahltexte'
import { STILE } from './worte/vorschlaege'

export const auswahl = modul()

auswahl.get('/profil/auswahl', (c) => {
  const lang = c.req.query('lang')
  return c.json<Wunschauswahl>({
    ...LISTEN,
    regionen: regionenAb(mitgliedZu(c)?.konto.country),
    tiefer: TIEFERE_FRAGEN,
    lebensstil: LEBENSSTIL,
    orientierung: ORIENTIERUNG,
    beduerfnisse: BEDUERFNISSE,
    vorlieben: VORLIEBEN,
    grenzen: GRENZEN,
    beziehungsmodell: BEZIEHUNGSMODELL,
    radien: [5, 10, 25, 50, 100, 250, 0],
    // Nobody tells how they look: it can't be compared.
    praeferenzen: PRAEFERENZEN.filter((eine) => eine !== 'erscheinung'),
    gewichte: GEWICHTE,
    stile: STILE,
    texte: texte(istSprache(lang) ? lang : 'de'),
  })
})

function texte(sprache: Sprache): Record<string, string> {
  const namen = new Intl.DisplayNames(sprache, { type: 'language' })
  const sprachen = SPRACHWERTE.map((code) => [code, grossgeschrieben(namen.of(code) ?? code, sprache)])
  const wuensche = inSprache(sprache, () => WUNSCHWAHL.map((eines) => [eines, t(`wahl.${eines}`, eines)]))
  const raeume = inSprache(sprache, () =>
    Object.keys(THEMENTABELLE)
      .filter(istFreizeit)
      .map((raum) => [raum, t(`raum.${raum}`, raum)]),
  )
  return {
    ...regionstexte(sprache),
    ...Object.fromEntries(raeume),
    ...Object.fromEntries([...sprachen, ...wuensche]),
    ...AUSWAHLTEXTE[sprache],
  }
}

const grossgeschrieben = (wort: string, sprache: Sprache) =>
  wort.charAt(0).toLocaleUpperCase(sprache) + wort.slice(1)
