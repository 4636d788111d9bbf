import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { aufraeumen } from '../aufraeumen'
import { anbieterseite } from './anbieterseite'
import { mitAnderem } from './sozial'
import type { Vorregistrierung } from './typen'

const tabellen = {
  /** By provider and its own id of the person. */
  verbunden: tabelle({ mitglied: '' }, { wessen: { mitglied: 'intern' } }),
  /** New people whose form is open, by the hash of its token. */
  offene: tabelle({ bis: 0 } as Vorregistrierung, { wessen: { mitglied: 'zugang' }, fluechtig: true }),
  /** By their hash. */
  nonces: tabelle({ bis: 0 }, { wessen: {}, fluechtig: true }),
}

/** Accounts that people have elsewhere. */
export const sozial: Teil<typeof tabellen> = {
  tabellen,
  routen: [mitAnderem],
  faellig: ({ sozial: { offene, nonces } }) => {
    aufraeumen(offene)
    aufraeumen(nonces)
  },
  entwicklung: { routen: anbieterseite },
}
