import { demoRunden } from '../saat/runden'
import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { type Angekreuzt, chatsUebernehmen } from './angekreuzt'
import { gruppen } from './gruppen'
import { raeume } from './raeume'
import { raumchats } from './raumchats'

const tabellen = {
  /** The topics that each member has ticked. */
  themen: tabelle<Record<string, Angekreuzt>>(
    {},
    {
      wessen: { $: 'eigen' },
      vereinen: (bleibt, geht) => void Object.assign(bleibt, { ...geht, ...bleibt }),
    },
  ),
  /** The chats from before there were ticks have been looked through. */
  uebernommen: wert(false, { wessen: {} }),
}

/** Rooms and groups of friends. Their chats lie with all the others. */
export const rooms: Teil<typeof tabellen> = {
  tabellen,
  routen: [raeume, raumchats, gruppen],
  demo: demoRunden,
  faellig: chatsUebernehmen,
}
