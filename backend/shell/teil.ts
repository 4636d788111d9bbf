import { html } from 'hono/html'
import { aufraeumen } from '../auth/aufraeumen'
import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { modul } from '../umgebung'
import { betreuung, betreuungSchalten, betreuungZeigen, type Fehlerbericht } from './betreuung'
import { einmalLink } from './einmalLink'
import { funktionen } from './funktionenSchalten'
import { shell as routen } from './shell'
import { website } from './website'

const tabellen = {
  /** By the hash of their codes. */
  einmalLinks: tabelle(
    { mitglied: '', anmeldung: '', ziel: '/', bis: 0 },
    { wessen: { mitglied: 'zugang' } },
  ),
  /** The version of the package that members can download. */
  neueste: wert({ version: '1.0.0' }, { wessen: {} }),
  berichte: tabelle<Fehlerbericht>(
    { wann: 0, nachricht: '', stack: '', komponente: '', pfad: '', art: '', fatal: false, geraet: '' },
    { wessen: {} },
  ),
}

export const shell: Teil<typeof tabellen> = {
  tabellen,
  routen: [routen, website, einmalLink, betreuung],
  faellig: ({ shell }) => aufraeumen(shell.einmalLinks),
  entwicklung: {
    routen: modul().route('/', funktionen).route('/', betreuungSchalten),
    zeigen: (c) => html`<p><a href="/dev/funktionen">Funktionen ein- und ausschalten</a></p>
      ${betreuungZeigen(c)}`,
  },
}
