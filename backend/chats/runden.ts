import { demoRunden } from '../saat/runden'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import type { Runde } from './typen'

const tabellen = tabelle<Runde>(
  { leute: [], zeile: { art: 'raum', typ: 'raum', name: '' }, seit: 0, je: {} },
  { wessen: { 'leute.*': 'geteilt', 'letzte.von': 'fremd', 'je.#': 'eigen' } },
)

/** Talks of several. */
export const runden: Teil<typeof tabellen> = {
  tabellen,
  demo: (zustand) => {
    zustand.runden = demoRunden()
  },
}
