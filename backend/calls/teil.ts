import { demoAnrufe } from '../saat/anrufe'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { anrufeFaellig } from './anruf'
import { anrufe } from './anrufe'
import { geplant, plaeneFaellig } from './geplant'
import { dazuholen } from './gruppe/dazuholen'
import { gruppenFaellig } from './gruppe/gruppenanruf'
import { gruppenanrufe } from './gruppe/gruppenanrufe'
import { nach } from './nachTrennung'
import { qualitaet, zeigen } from './qualitaet'
import type { Anruf, Bericht, Gruppenanruf, Gruppenkasten, Kasten, Plan } from './typen'
import { anrufliste } from './verlauf'

const leer: Anruf = { id: '', von: '', an: '', video: false, status: 'beendet', beginn: 0 }
const wessen = { von: 'eigen', an: 'eigen' } as const

const tabellen = {
  /** The few that ring or are being talked in. */
  laufend: tabelle<Anruf>(leer, { wessen, zwischen: true }),
  /** Those that are over. */
  anrufe: tabelle<Anruf>(leer, { wessen, zwischen: true }),
  /** Up to when a member has seen their missed calls. */
  gesehen: tabelle<{ bis: number }>({ bis: 0 }, { wessen: { $: 'eigen' } }),
  /** They tell where the two are on the net. */
  kaesten: tabelle<Kasten>(
    { signale: [], nummer: 0, gefragt: {} },
    { wessen: { 'signale.*.von': 'intern', 'gefragt.#': 'intern' }, fluechtig: true },
  ),
  gruppenanrufe: tabelle<Gruppenanruf>(
    { id: '', von: '', video: false, beginn: 0, leute: {} },
    { wessen: { von: 'geteilt', 'leute.#': 'eigen', 'leute.*.von': 'geteilt' } },
  ),
  gruppenkaesten: tabelle<Gruppenkasten>(
    { signale: [], nummer: 0, gefragt: {} },
    {
      wessen: { 'signale.*.von': 'intern', 'signale.*.an': 'intern', 'gefragt.#': 'intern' },
      fluechtig: true,
    },
  ),
  plaene: tabelle<Plan>(
    { art: 'freund', von: '', start: 0, video: false },
    { wessen: { von: 'eigen', mit: 'eigen' }, zwischen: true },
  ),
  berichte: tabelle<Bericht>({ anruf: '', von: '', wann: 0, werte: {} }, { wessen: { von: 'eigen' } }),
}

export const calls: Teil<typeof tabellen> = {
  tabellen,
  nach,
  routen: [anrufe, anrufliste, qualitaet, gruppenanrufe, dazuholen, geplant],
  demo: demoAnrufe,
  faellig(zustand) {
    anrufeFaellig(zustand)
    gruppenFaellig(zustand)
    plaeneFaellig(zustand)
  },
  entwicklung: { zeigen },
}
