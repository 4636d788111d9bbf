import type { Umfrage } from '../../chats/typen'
import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { nichts } from '../../trennung'
import { anlaesseFaellig } from './absagen'
import { anlaesse } from './anlaesse'
import { planungLoeschen } from './spuren'
import type { Anlass } from './typen'
import { umfragen } from './umfragen'

const LEER: Anlass = {
  ...{ chat: '', von: '', titel: '', text: '', seit: 0, frist: 0, mindestens: 0, plaetze: 0 },
  ...{ termine: [], orte: [], stimmen: {} },
}

const tabellen = {
  anlaesse: tabelle<Anlass>(LEER, {
    wessen: { von: 'eigen', 'geladen.#': 'intern', 'stimmen.#': 'eigen' },
  }),
  umfragen: tabelle<Umfrage>(
    { chat: '', von: '', frage: '', antworten: [], endet: 0, stimmen: {} },
    { wessen: { von: 'eigen', 'stimmen.#': 'eigen' } },
  ),
}

/** What rooms that members have opened plan and vote about. */
export const planen: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('block', 'ende', 'hinaus', 'abgesagt', 'abgemeldet', 'promoterende', 'geloescht', 'vereint'),
    raumWeg: (zustand, { raum }) => planungLoeschen(zustand, raum),
  },
  routen: [anlaesse, umfragen],
  faellig: anlaesseFaellig,
}
