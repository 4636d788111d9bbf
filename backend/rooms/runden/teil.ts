import { demoKundenraeume } from '../../saat/eigeneraeume/kundenraeume'
import { demoPlanung } from '../../saat/eigeneraeume/planung'
import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { direkt } from './direkt'
import { einladen } from './einladen'
import { entwicklung } from './entwicklung'
import { eroeffnen } from './eroeffnen'
import { nach } from './nachTrennung'
import { LEERE_RUNDE } from './runde'
import { runden as wege } from './runden'
import type { Runde } from './typen'

const tabellen = {
  /** What is kept of rooms and groups beside their chats, by the chat's id. */
  runden: tabelle<Runde>(LEERE_RUNDE, {
    wessen: {
      ...{ 'gastgeber.*': 'geteilt', 'entfernt.#': 'intern' },
      ...{ 'eingeladen.#': 'eigen', 'eingeladen.*': 'fremd' },
    },
  }),
  /** Topics that members miss. */
  vorschlaege: tabelle<{ von: string; raum: string; text: string }>(
    { von: '', raum: '', text: '' },
    { wessen: { von: 'eigen' } },
  ),
}

/** Rooms that members open, and groups of friends. */
export const runden: Teil<typeof tabellen> = {
  tabellen,
  nach,
  // Before the rooms, whose addresses take any word for a number.
  routen: [eroeffnen, einladen, wege, direkt],
  demo(zustand) {
    demoKundenraeume(zustand)
    demoPlanung(zustand)
  },
  entwicklung,
}
