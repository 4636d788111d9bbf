import { demoRaeume } from '../saat/raeume'
import { demoRunden } from '../saat/runden'
import { demoThemenrunden } from '../saat/themenrunden'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { nichts } from '../trennung'
import { absicht } from './absicht/absicht'
import { lust } from './absicht/lust'
import { gruppen } from './gruppen'
import { meldungen } from './meldungen'
import { radar } from './radar'
import { raeume } from './raeume'
import { raumchats } from './raumchats'
import type { Angekreuzt, Raumwahl } from './typen'
import { themenchatsVereinen } from './verlassen'
import { KEINE_WAHL } from './wahl'

const tabellen = {
  /** The topics that each member has ticked. */
  themen: tabelle<Record<string, Angekreuzt>>(
    {},
    {
      wessen: { $: 'eigen' },
      vereinen: (bleibt, geht) => void Object.assign(bleibt, { ...geht, ...bleibt }),
    },
  ),
  wahl: tabelle<Raumwahl>(KEINE_WAHL, { wessen: { $: 'eigen' } }),
}

/** Rooms and groups of friends. Their chats lie with all the others. */
export const rooms: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('block', 'ende', 'hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'geloescht'),
    vereint: (zustand, { wer, mit }) => themenchatsVereinen(zustand, wer, mit),
  },
  routen: [absicht, lust, meldungen, radar, raeume, raumchats, gruppen],
  demo(zustand) {
    demoRaeume(zustand)
    demoRunden(zustand)
    demoThemenrunden(zustand)
  },
}
