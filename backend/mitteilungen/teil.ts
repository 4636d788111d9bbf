import { html } from 'hono/html'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import type { Mitteilung } from './mitteilen'

const tabellen = tabelle<Mitteilung>(
  { an: '', daten: { art: '' }, text: '', wann: 0 },
  { wessen: { an: 'eigen', 'daten.von': 'fremd' } },
)

/** What members are told of. Nothing leaves this machine: the development page lists it. */
export const mitteilungen: Teil<typeof tabellen> = {
  tabellen,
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
