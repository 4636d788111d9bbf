import { aufraeumen } from '../auth/aufraeumen'
import { demoFreunde } from '../saat/freunde'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { nichts } from '../trennung'
import { abgleich } from './abgleich'
import { einladen } from './einladen'
import { beenden } from './freundschaft'
import { freundschaften } from './freundschaften'
import { hallo } from './hallo'
import { kontakt } from './kontakt'
import { teilbareKontakte } from './kontaktBeilage'
import { kontakte } from './kontakte'
import { team } from './team'
import type { Freundschaft } from './typen'

const tabellen = {
  freundschaften: tabelle<Freundschaft>(
    { von: '', an: '', gefragt: 0, eng: [] },
    { wessen: { von: 'eigen', an: 'eigen', 'eng.*': 'eigen' }, zwischen: true },
  ),
  /** The run by which a member's phone book is being compared. */
  kontaktschluessel: tabelle(
    { id: '', schluessel: '', bis: 0 },
    { wessen: { $: 'intern' }, fluechtig: true },
  ),
  /** Who has found somebody that hides from strangers, by the hash of the two. */
  gefunden: tabelle({ bis: 0 }, { wessen: {}, fluechtig: true }),
  /** Whom a member does not want suggested any more. */
  ausgeblendet: tabelle<Record<string, true>>(
    {},
    {
      wessen: { $: 'eigen', '#': 'fremd' },
      zwischen: true,
      vereinen: (bleibt, geht) => void Object.assign(bleibt, geht),
    },
  ),
}

export const friends: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('ende', 'hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'geloescht', 'vereint'),
    block: (zustand, { wer, mit }) => beenden(zustand, wer, mit),
  },
  // The greeting first: it answers under an address of the friendships.
  routen: [hallo, freundschaften, kontakte, abgleich, kontakt, einladen, team, teilbareKontakte],
  demo: demoFreunde,
  faellig: ({ friends }) => {
    aufraeumen(friends.gefunden)
    aufraeumen(friends.kontaktschluessel)
  },
}
