import { demoErlebnisse } from '../saat/erlebnisse'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { erlebnisse } from './erlebnisse'
import type { Ereignis } from './typen'

const tabellen = {
  erlebnisse: tabelle<Ereignis>(
    {
      titel: '',
      text: '',
      raum: '',
      art: 'treffen',
      status: 'offen',
      teilnahme: 'sofort',
      plaetze: 0,
      start: 0,
      ende: 0,
      treffpunkt: '',
      punkt: [0, 0],
      seit: 0,
      leute: {},
      gemerkt: {},
    },
    { wessen: { gastgeber: 'eigen', 'leute.#': 'eigen', 'gemerkt.#': 'eigen' } },
  ),
}

/** What members do together. */
export const experiences: Teil<typeof tabellen> = {
  tabellen,
  routen: [erlebnisse],
  demo: demoErlebnisse,
}
