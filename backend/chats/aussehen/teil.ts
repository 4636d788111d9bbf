import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { aufraeumen } from './aufraeumen'
import { routen } from './routen'
import type { Aussehen } from './typen'

const tabellen = tabelle<Aussehen>(
  { modus: '', akzent: '', schrift: '', farbe: '', hintergrund: '', chats: {} },
  { wessen: { $: 'eigen' }, dateien: ['foto.datei', 'chats.*.foto.datei'] },
)

/** The colours and backgrounds that a member has chosen, for all chats and for single ones. */
export const aussehen: Teil<typeof tabellen> = { tabellen, routen: [routen], faellig: aufraeumen }
