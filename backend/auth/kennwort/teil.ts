import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { aufraeumen } from '../aufraeumen'
import { mitKennwort } from './anmelden'
import { neuesKennwort } from './neu'
import type { Kennwort, Link } from './typen'

const tabellen = {
  /** By member. */
  kennwoerter: tabelle<Kennwort>({ salz: '', hash: '' }, { wessen: { $: 'intern' } }),
  /** By the hash of what the mail holds. */
  links: tabelle<Link>({ mitglied: '', an: '', bis: 0 }, { wessen: { mitglied: 'zugang' } }),
}

/** Passwords, for members who want one. */
export const kennwort: Teil<typeof tabellen> = {
  tabellen,
  routen: [mitKennwort, neuesKennwort],
  faellig: ({ kennwort: { links } }) => aufraeumen(links),
}
