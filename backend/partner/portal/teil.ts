import { aufraeumen } from '../../auth/aufraeumen'
import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { aufnahme } from './aufnahme'
import { portal } from './portal'
import type { Bewerbung, Portallink, Portalsitzung, Zugang } from './typen'
import { verbindung } from './verbindung'

const tabellen = {
  /** By the address of their businesses. */
  zugaenge: tabelle<Zugang>({ salz: '', hash: '', sprache: 'de' }, { wessen: {} }),
  /** Which access members have linked with their account. */
  verbindungen: tabelle({ email: '' }, { wessen: { $: 'eigen' } }),
  /** By the hash of what the browser holds, the link, or the mail. */
  sitzungen: tabelle<Portalsitzung>(
    { email: '', bis: 0, mitglied: '', anmeldung: '' },
    { wessen: { mitglied: 'zugang' } },
  ),
  einmalLinks: tabelle({ mitglied: '', anmeldung: '', bis: 0 }, { wessen: { mitglied: 'zugang' } }),
  links: tabelle<Portallink>({ an: '', bis: 0 }, { wessen: {} }),
  bewerbungen: tabelle<Bewerbung>(
    {
      ...{ geworben: '', name: '', kategorie: 'andere', ort: '', punkt: [0, 0], email: '' },
      ...{ stufe: 'angemeldet', seit: 0 },
    },
    { wessen: { geworben: 'geteilt' } },
  ),
}

/** Where businesses sign in, and how new ones join. */
export const partnerportal: Teil<typeof tabellen> = {
  tabellen,
  routen: [verbindung, portal],
  faellig: ({ partnerportal: { sitzungen, einmalLinks, links } }) => {
    for (const eine of [sitzungen, einmalLinks, links]) aufraeumen(eine)
  },
  entwicklung: aufnahme,
}
