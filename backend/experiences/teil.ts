import { KEIN_ABO } from '../kalenderabo'
import { demoErlebnisse } from '../saat/erlebnisse'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { bewerten } from './bewerten'
import { einladen } from './einladen/einladen'
import { erlebnisse } from './erlebnisse'
import { eventchats } from './eventchats'
import { erlebnisseFaellig } from './faellig'
import { kalender } from './kalender/kalender'
import { LEER } from './leer'
import { nach } from './nachTrennung'
import { entwicklung } from './planen/entwicklung'
import { planen } from './planen/planen'
import { routen } from './planen/routen'
import { sicher } from './sicher/heimweg'
import type { Ereignis } from './typen'
import { mitfahrten } from './unterwegs/mitfahrt'

const tabellen = {
  erlebnisse: tabelle<Ereignis>(LEER, {
    wessen: {
      // The others keep what they have been to.
      gastgeber: 'geteilt',
      'leute.#': 'eigen',
      'eingeladen.#': 'eigen',
      'eingeladen.*.von.*': 'fremd',
      'links.#': 'eigen',
      'sicher.#': 'eigen',
      'mitfahrten.#': 'eigen',
      'bewertet.#': 'eigen',
      'gemerkt.#': 'eigen',
    },
  }),
  /** When a member was last told of something new nearby. */
  gemeldet: tabelle<{ wann: number }>({ wann: 0 }, { wessen: { $: 'intern' } }),
  /** By which a member's calendar follows what they have planned. */
  kalender: tabelle(KEIN_ABO, { wessen: { $: 'zugang' } }),
}

/** What members do together. */
export const experiences: Teil<typeof tabellen> = {
  tabellen,
  nach,
  routen: [planen, routen, erlebnisse, eventchats, mitfahrten, einladen, sicher, bewerten, kalender],
  demo: demoErlebnisse,
  faellig: erlebnisseFaellig,
  entwicklung,
}
