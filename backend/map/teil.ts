import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { live, liveBeenden } from './live'
import { ortskarte } from './ortskarte'
import type { Live } from './typen'

const tabellen = {
  /** Who shows right now where they are; nothing stays of it. */
  live: tabelle<Live>(
    { chat: '', von: '', anmeldung: '', geheim: '', bis: 0, lat: 0, lng: 0, genauigkeit_m: 0, um: 0 },
    { wessen: { von: 'eigen' } },
  ),
  /** In which chat a place was sent. */
  orte: tabelle<string>('', { wessen: {} }),
  /** What the addresses of their maps are made of. */
  geheim: wert('', { wessen: {} }),
}

export const map: Teil<typeof tabellen> = { tabellen, routen: [live, ortskarte], faellig: liveBeenden }
