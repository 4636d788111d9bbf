import { demoCodes } from '../saat/codes'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { einladung } from './einladung'
import { einstieg } from './einstieg'
import { promoterlinks } from './promoterlinks'
import type { Einstieg } from './typen'
import { entwicklung, vorteile } from './vorteile'

const tabellen = {
  /** The member that each code belongs to: friends' codes, and promoters'. */
  codes: {
    f: tabelle<string>('', { wessen: { '': 'intern' } }),
    p: tabelle<string>('', { wessen: { '': 'intern' } }),
  },
  /** Where new members stand on their way in; whoever was here before has no record. */
  einstiege: tabelle<Einstieg>({ schritte: {} }, { wessen: { $: 'eigen' } }),
  /** Who pays for the app, and since when. */
  zahlende: tabelle({ seit: 0 }, { wessen: { $: 'eigen' } }),
  /** How often a promoter's link was opened. */
  klicks: tabelle({ n: 0 }, { wessen: { $: 'eigen' } }),
  /** Codes that a search gave out: they name the member, and open nothing. */
  suchcodes: tabelle<string>('', { wessen: { '': 'intern' } }),
}

export const promoter: Teil<typeof tabellen> = {
  tabellen,
  routen: [einladung, einstieg, vorteile, promoterlinks],
  demo: ({ promoter }) => {
    Object.assign(promoter.codes, demoCodes())
    promoter.einstiege.samuel = { schritte: {} }
  },
  entwicklung,
}
