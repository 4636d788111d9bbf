import { demoBetriebe } from '../saat/betriebe/betriebe'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { nichts } from '../trennung'
import { demGastgeberGeben, fuerGruppeAufgeben } from './aufgeben'
import { besuche } from './besuche'
import { betriebe } from './betriebe'
import { buchungen } from './buchungen'
import { deck } from './deck'
import { entwicklung } from './entwicklung'
import { partnerFaellig } from './faellig'
import { karte } from './karte'
import { naehe } from './naehe'
import { raumFragen } from './raumFrage'
import { raumpartner } from './raumpartner'
import type { Stimme } from './sterne/stimmen'
import type { Anfrage, Besuch, Betrieb, Buchung } from './typen'

const tabellen = {
  betriebe: tabelle<Betrieb>(
    {
      name: '',
      hauptsparte: '',
      kategorie: 'andere',
      ort: '',
      punkt: [0, 0],
      zone: 'Europe/Zurich',
      zeiten: [],
      leistungen: [],
      aktionen: [],
      fotos: 0,
      sterne: { summe: 0, anzahl: 0 },
      abgesagt: {},
      token: '',
      email: '',
      ohneRaum: {},
      gezeigt: 0,
      angesehen: 0,
    },
    { wessen: { 'ohneRaum.#': 'eigen' } },
  ),
  buchungen: tabelle<Buchung>(
    {
      ...{ von: '', betrieb: '', slot: '', start: 0, start_lokal: '', personen: 1, nachricht: '' },
      ...{ status: 'offen', erschienen: false, seit: 0 },
    },
    { wessen: { von: 'eigen' } },
  ),
  anfragen: tabelle<Anfrage>(
    { von: '', betrieb: '', datum: '', zeit: '', personen: 1, nachricht: '', status: 'offen', seit: 0 },
    { wessen: { von: 'eigen' } },
  ),
  besuche: tabelle<Besuch>(
    { von: '', betrieb: '', wann: 0, tag: '', name: false },
    { wessen: { von: 'eigen' } },
  ),
  stimmen: tabelle<Stimme>({ von: '', betrieb: '', sterne: 0 }, { wessen: { von: 'eigen' } }),
}

/** Businesses where members book, ask for a group, and check in. */
export const partner: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('block', 'ende', 'raumWeg', 'abgemeldet', 'promoterende', 'geloescht', 'vereint'),
    hinaus: (zustand, { wer, erlebnis }) => demGastgeberGeben(zustand, wer, erlebnis),
    abgesagt: (zustand, { erlebnis }) => fuerGruppeAufgeben(zustand, erlebnis),
  },
  // Their pages come last: each address below "/partner" could be one.
  routen: [karte, naehe, deck, buchungen, besuche, raumFragen, raumpartner, betriebe],
  demo: demoBetriebe,
  faellig: partnerFaellig,
  entwicklung,
}
