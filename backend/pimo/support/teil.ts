import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { entwicklung } from './entwicklung'
import { support as antworten } from './support'
import type { Support, Ungeholfen } from './typen'

const tabellen = {
  verlaeufe: tabelle<Support>({ eintraege: [] }, { wessen: { $: 'eigen' } }),
  /** For the team to mend. */
  ungeholfen: tabelle<Ungeholfen>({ von: '', frage: '', thema: '', wann: 0 }, { wessen: { von: 'eigen' } }),
}

/** Where members ask about the service. */
export const support: Teil<typeof tabellen> = { tabellen, routen: [antworten], entwicklung }
