import { demoCodes } from '../saat/codes'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { einladung } from './einladung'

const tabellen = {
  /** The member that each code belongs to: friends' codes, and promoters'. */
  codes: {
    f: tabelle<string>('', { wessen: { '': 'intern' } }),
    p: tabelle<string>('', { wessen: { '': 'intern' } }),
  },
  /** Codes that a search gave out: they name the member, and open nothing. */
  suchcodes: tabelle<string>('', { wessen: { '': 'intern' } }),
}

export const promoter: Teil<typeof tabellen> = {
  tabellen,
  routen: [einladung],
  demo: ({ promoter }) => Object.assign(promoter.codes, demoCodes()),
}
