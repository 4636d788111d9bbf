import { demoErlebnisse } from '../saat/erlebnisse'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { betriebe } from './betriebe'
import { erlebnisse } from './erlebnisse'
import type { Betrieb, Ereignis } from './typen'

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
  betriebe: tabelle<Betrieb>(
    { name: '', hauptsparte: '', ort: '', punkt: [0, 0], gezeigt: 0, angesehen: 0 },
    { wessen: {} },
  ),
}

/** What members do together, and the businesses where they do it. */
export const experiences: Teil<typeof tabellen> = {
  tabellen,
  routen: [erlebnisse, betriebe],
  demo: demoErlebnisse,
}
