import { html } from 'hono/html'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { nichts } from '../trennung'
import { einstellungen } from './einstellungen'
import { geraete, type Pushgeraet } from './geraete'
import { type Eintrag, glocke } from './glocke'
import type { Mitteilung } from './mitteilen'
import { personVergessen } from './personVergessen'
import { anrufeVorbei, morgens, neue } from './zustellen'

const tabellen = tabelle<Mitteilung>(
  { an: '', daten: { art: 'nachricht' }, text: '', wann: 0 },
  { wessen: { an: 'eigen', wer: 'intern', 'daten.von': 'intern' } },
)

/** What members are told of; the development page lists it. */
export const mitteilungen: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('ende', 'hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'geloescht', 'vereint'),
    block(zustand, { wer, mit }) {
      personVergessen(zustand, wer, mit)
      personVergessen(zustand, mit, wer)
    },
  },
  entwicklung: {
    zeigen: (c) => {
      const neueste = Object.values(c.get('zustand').mitteilungen).slice(-20).reverse()
      return (
        neueste.length > 0 &&
        html`<h2>Mitteilungen</h2>
          <table>
            ${neueste.map(
              ({ an, daten, text, wann }) =>
                html`<tr><td>${an}</td><td>${daten.art}</td><td>${new Date(wann).toLocaleTimeString('de-CH')}</td><td>${text}</td></tr>`,
            )}
          </table>`
      )
    },
  },
}

const pushTabellen = {
  /** By the token that the push service knows them by. */
  geraete: tabelle<Pushgeraet>(
    { mitglied: '', anmeldung: '', geraet: '', app_version: '', seit: 0 },
    { wessen: { mitglied: 'intern' } },
  ),
  /** What each member has chosen; the rest is as it comes. */
  einstellungen: tabelle<Record<string, boolean>>({}, { wessen: { $: 'eigen' } }),
  glocke: tabelle<Eintrag>(
    { an: '', art: '', text: '', wann: 0 },
    { wessen: { an: 'eigen', wer: 'intern' } },
  ),
  /** The chat that a member has open, and when it last asked for news. */
  vorAugen: tabelle({ chat: '', wann: 0 }, { wessen: { $: 'intern' }, fluechtig: true }),
}

/** How notifications reach members, and which. */
export const push: Teil<typeof pushTabellen> = {
  tabellen: pushTabellen,
  nach: 'ohne',
  routen: [einstellungen, geraete, glocke, neue],
  faellig(zustand) {
    morgens(zustand)
    anrufeVorbei(zustand)
  },
}
