import { html } from 'hono/html'
import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { nichts } from '../trennung'
import { modul } from '../umgebung'
import { aufraeumen } from './aufraeumen'
import { auth as routen } from './auth'
import type { Code, Sendung, Sitzung, Zwischenschritt } from './typen'

const tabellen = {
  /** By the hash of the sign-in token. */
  sitzungen: tabelle<Sitzung>(
    { mitglied: '', geraet: '', seit: 0, zuletzt: 0 },
    { wessen: { mitglied: 'intern' } },
  ),
  /** By member: the devices on which they have signed in, by the hashes of their secrets, and since when. */
  bekannte: tabelle<Record<string, number>>(
    {},
    { wessen: { $: 'intern' }, vereinen: (bleibt, geht) => void Object.assign(bleibt, geht) },
  ),
  /** Puzzles handed out and not used yet, each with its end. */
  aufgaben: tabelle({ bits: 0, bis: 0 }, { wessen: {} }),
  /** Codes on their way, by what they prove: a number or an address, and for what. */
  codes: tabelle<Code>({ hash: '', an: '', ging: [], seit: 0, bis: 0 }, { wessen: { mitglied: 'zugang' } }),
  /** The same codes in clear, to be sent once more. */
  unterwegs: tabelle({ code: '', bis: 0 }, { wessen: {}, fluechtig: true }),
  /** Confirmed numbers whose sign-in goes on: by the hash of the token that proves them. */
  zwischen: tabelle<Zwischenschritt>(
    { art: 'neu', nummer: '', bis: 0 },
    { wessen: { mitglied: 'zugang', fremd: 'intern' } },
  ),
  /** When each member last used the app. */
  gesehen: tabelle<number>(0, { wessen: { $: 'intern' }, fluechtig: true, beiJedemRuf: true }),
  /** What would leave by SMS, WhatsApp or e-mail, newest first. Not saved: it holds codes in clear. */
  ausgang: wert<Sendung[]>([], { wessen: {}, fluechtig: true }),
}

const entwicklung = modul()

entwicklung.get('/ausgang', (c) => {
  const an = c.req.query('an')?.replaceAll(' ', '+') // A plus sign in a query reads as a blank.
  return c.json(c.get('zustand').auth.ausgang.filter((sendung) => !an || sendung.an === an))
})

export const auth: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('block', 'ende', 'hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'vereint'),
    geloescht({ auth, mitglieder }, { wer }) {
      const { nummer, konto } = mitglieder[wer] ?? {}
      auth.ausgang = auth.ausgang.filter(({ an }) => an !== konto?.email && an !== nummer)
    },
  },
  routen: [routen],
  /** Numbers and addresses of strangers are no longer ours to keep. */
  faellig: ({ auth: { aufgaben, codes, sitzungen, unterwegs, zwischen } }) => {
    for (const eine of [aufgaben, codes, sitzungen, unterwegs, zwischen]) aufraeumen(eine)
  },
  entwicklung: {
    routen: entwicklung,
    zeigen: (c) => html`<h2>Gesendet</h2>
      <table>
        ${c
          .get('zustand')
          .auth.ausgang.slice(0, 30)
          .map(
            ({ an, kanal, text, code, wann }) =>
              html`<tr><td class="code">${code}</td><td>${an}</td><td>${kanal}</td><td>${new Date(wann).toLocaleTimeString('de-CH')}</td><td>${text}</td></tr>`,
          )}
      </table>`,
  },
}
