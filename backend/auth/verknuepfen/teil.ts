import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { aufraeumen } from '../aufraeumen'
import { anmeldeseite } from './anmeldeseite'
import { verknuepfte } from './verknuepfte'

const tabellen = {
  /** Computers that wait for a phone, by the hash of the code in their link. */
  links: tabelle({ sitzung: '', geraet: '', bis: 0 }, { wessen: {} }),
}

/** A phone signs a computer in on the website. */
export const verknuepfen: Teil<typeof tabellen> = {
  tabellen,
  routen: [anmeldeseite, verknuepfte],
  faellig: ({ verknuepfen }) => aufraeumen(verknuepfen.links),
}
