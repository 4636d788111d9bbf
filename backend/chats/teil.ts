import type { Befinden } from '../../src/shell/typen'
import { fristen } from '../lager/fristen'
import { demoChats } from '../saat/chats'
import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { anfragen } from './anfragen/anfragen'
import { linkVorschau } from './beilagen/linkVorschau'
import { umfragenBeenden } from './beilagen/umfrageBeilage'
import { umfragen } from './beilagen/umfragen'
import { zuZweit } from './chat'
import { chats as routen } from './chats'
import { entwicklung } from './meldungen/entwicklung'
import { weiterAnkuendigen } from './nachricht'
import { nachrichten } from './nachrichten'
import { ordnung } from './posteingang/ordnung'
import { posteingang } from './posteingang/posteingang'
import { schloss } from './schloss'
import { schutz } from './schutz'
import { verschwinden } from './timer'
import { nach } from './trennung/nach'
import type { Anfrage, Chat, Gespeichert, Meldung, Ordnung, Umfrage } from './typen'

const leereNachricht: Gespeichert = {
  id: 0,
  von: '',
  at: 0,
  text: '',
  entferntVon: {},
  markiertVon: [],
  reaktionen: {},
  geaendert: 0,
}

const tabellen = {
  /** The last message id given; ids rise over all chats. */
  letzteId: wert(0, { wessen: {} }),
  chats: tabelle<Chat>(
    { id: '', leute: [], art: 'freund', seit: 0, nachrichten: [], fixiert: [], je: {} },
    {
      einzeln: { nachrichten: leereNachricht },
      // Who made a group with their other account is left with the group.
      zwischen: zuZweit,
      wessen: {
        'leute.*': 'geteilt',
        'je.#': 'eigen',
        'damals.#': 'intern',
        'decknamen.#': 'eigen',
        'nummern.#': 'intern',
        'verstummt.#': 'eigen',
        'nachrichten.*.von': 'beitrag',
        'nachrichten.*.erwaehnt.*': 'geteilt',
        'nachrichten.*.empfohlen': 'intern',
        // Whose contact was passed on: without an account it says that they are gone.
        'nachrichten.*.beilage.user_id': 'fremd',
        'nachrichten.*.entferntVon.#': 'intern',
        'nachrichten.*.markiertVon.*': 'intern',
        'nachrichten.*.uebersetztFuer.#': 'intern',
        'nachrichten.*.reaktionen.#': 'intern',
      },
    },
  ),
  umfragen: tabelle<Umfrage>(
    { chat: '', von: '', frage: '', antworten: [], endet: 0, stimmen: {} },
    { wessen: { von: 'eigen', 'stimmen.#': 'eigen' } },
  ),
  /** Who is still to hear of a message in large company, by its id. */
  spaeter: tabelle<{ chat: string; an: string[] }>({ chat: '', an: [] }, { wessen: { 'an.*': 'intern' } }),
  /** Where a chat went on that has become one with another, by its former id. */
  nachfolger: tabelle<string>('', { wessen: {} }),
  anfragen: tabelle<Anfrage>(
    { id: '', von: '', an: '', at: 0, stand: 'offen' },
    // Whoever asked must not read here that they were refused.
    { wessen: { von: 'intern', an: 'eigen', 'geleertVon.*': 'intern' }, zwischen: true },
  ),
  /** Whom a member has blocked, and when. */
  blockiert: tabelle<Record<string, number>>(
    {},
    {
      wessen: { $: 'eigen', '#': 'fremd' },
      zwischen: true,
      vereinen: (bleibt, geht) => void Object.assign(bleibt, { ...geht, ...bleibt }),
    },
  ),
  /** They outlive the accounts: whoever is reported must not get rid of it by leaving. */
  meldungen: tabelle<Meldung>(
    { von: '', ueber: '', grund: '', text: '', wann: 0, belege: [] },
    { wessen: { von: 'geteilt', ueber: 'akte' }, dateien: ['belege.*.datei'] },
  ),
  ordnung: tabelle<Ordnung>(
    { archivBehalten: false, listen: [] },
    {
      wessen: { $: 'eigen' },
      vereinen: (bleibt, geht) => void bleibt.listen.push(...geht.listen),
    },
  ),
  befinden: tabelle<Befinden>({}, { wessen: { $: 'eigen' } }),
  /** When a mood ends by itself. */
  befindenEnde: tabelle<{ um: number }>({ um: 0 }, { wessen: { $: 'eigen' } }),
  /** When who last typed, by chat. */
  tippt: tabelle<Record<string, number>>({}, { wessen: { '#': 'intern' }, fluechtig: true }),
}

const vergangene = fristen<{ um: number }>(({ um }) => um)

export const chats: Teil<typeof tabellen> = {
  tabellen,
  nach,
  // The requests first: they answer under an address of the chats.
  routen: [anfragen, routen, nachrichten, posteingang, ordnung, schloss, linkVorschau, schutz, umfragen],
  demo: demoChats,
  entwicklung,
  faellig: (zustand) => {
    verschwinden(zustand)
    umfragenBeenden(zustand)
    weiterAnkuendigen(zustand)
    const { befinden, befindenEnde } = zustand.chats
    for (const [wer] of vergangene(befindenEnde)) {
      delete befinden[wer]
      delete befindenEnde[wer]
    }
  },
}
