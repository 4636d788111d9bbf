import { html } from 'hono/html'
import type { Teil } from '../../Teil'
import { tabelle, wert } from '../../tabelle'
import { modul } from '../../umgebung'
import { aufraeumen } from '../aufraeumen'
import { geburtsdatum } from './geburtsdatum'
import { registrieren } from './registrieren'
import type { OffenerBeitritt } from './typen'

const tabellen = {
  /** By the hash of the token that only who filled in the form has. */
  offene: tabelle({ adresse: '', nummer: '', bis: 0 } as OffenerBeitritt, { wessen: {} }),
  /** The short form asks first what for. */
  kurz: wert<boolean>(false, { wessen: {} }),
}

const entwicklung = modul()

entwicklung.post('/beitritt/kurz', (c) => {
  const { beitritt } = c.get('zustand')
  beitritt.kurz = !beitritt.kurz
  return c.redirect('/dev')
})

/** Joining by e-mail, and what a new account still lacks. */
export const beitritt: Teil<typeof tabellen> = {
  tabellen,
  routen: [registrieren, geburtsdatum],
  faellig: ({ beitritt: { offene } }) => aufraeumen(offene),
  entwicklung: {
    routen: entwicklung,
    zeigen: (c) => html`<h2>Anmelden mit E-Mail</h2>
      <form method="post" action="/dev/beitritt/kurz"><button>${c.get('zustand').beitritt.kurz ? 'Langes' : 'Kurzes'} Formular zeigen</button></form>`,
  },
}
