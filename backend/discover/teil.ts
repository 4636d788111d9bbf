import { demoMenschen } from '../saat/menschen/menschen'
import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { LEERES_DECK } from './deck'
import { empfehlungen } from './empfehlungen'
import { entdecken } from './entdecken'
import { entwicklung } from './entwicklung'
import { erklaerung } from './erklaerung'
import { faellig } from './faellig'
import { geschuetzt } from './geschuetzt/geschuetzt'
import { heute } from './heute'
import { praeferenzen } from './praeferenzen'
import { raumMatching } from './raum/raumMatching'
import type { Antwort, Deck, Geschuetzt } from './typen'
import { wischen } from './wischen/wischen'

const tabellen = {
  /** What each member has answered, by person. */
  antworten: tabelle<Record<string, Antwort>>(
    {},
    {
      wessen: { $: 'eigen', '#': 'intern' },
      zwischen: true,
      vereinen: (bleibt, geht) => void Object.assign(bleibt, { ...geht, ...bleibt }),
    },
  ),
  decks: tabelle<Deck>(LEERES_DECK, {
    wessen: { $: 'eigen', 'auswahl.leute.*': 'intern', 'oben.*': 'intern' },
  }),
  geschuetzt: tabelle<Record<string, Geschuetzt>>({}, { wessen: { $: 'eigen' } }),
  /** The day whose picks the members have been told of. */
  gemeldet: wert('', { wessen: {} }),
}

/** Meeting people: the deck, who is near, and what somebody wishes for. */
export const discover: Teil<typeof tabellen> = {
  tabellen,
  nach: 'ohne',
  routen: [entdecken, empfehlungen, wischen, erklaerung, heute, raumMatching, praeferenzen, geschuetzt],
  demo: demoMenschen,
  faellig,
  entwicklung,
}
