import { html } from 'hono/html'
import { finden } from '../finden'
import { nurLesen } from '../lager/beobachten'
import type { Teil } from '../Teil'
import { modul } from '../umgebung'
import { webseite } from '../website/webseite'
import { linkMachen } from './portal/zugang'
import { theke, wartende } from './theke'

const routen = modul()

routen.get('/betriebe', (c) => {
  const zustand = c.get('zustand')
  return c.html(
    webseite(
      'Partnerbetriebe',
      html`<p><a href="/dev">Zurück</a></p>
        <p>Ein Zugang öffnet das Partner-Portal, im Browser und aus der App: Konto → Mein Betrieb.</p>
        <ul>
          ${Object.entries(nurLesen(zustand.partner.betriebe)).map(([id, { name, ort, email }]) => {
            const offen = wartende(zustand, id)
            return html`<li>
              <a href="/dev/betriebe/${id}">${name}</a>, ${ort} ${offen ? html`<b>${offen} offen</b>` : ''}
              <form method="post" action="/dev/betriebe/zugang/${id}">
                ${email} <button>Passwort setzen</button>
              </form>
            </li>`
          })}
        </ul>`,
    ),
  )
})

/** As if the mail had been read. */
routen.post('/betriebe/zugang/:id', (c) => {
  const zustand = c.get('zustand')
  const { email } = finden(zustand.partner.betriebe, c.req.param('id'))
  return c.redirect(linkMachen(zustand, { an: email }))
})

/** Plays the businesses. */
export const entwicklung: Teil['entwicklung'] = {
  routen: routen.route(
    '/betriebe',
    theke('/dev/betriebe', () => undefined),
  ),
  zeigen: () => html`<h2>Partnerbetriebe</h2>
    <p><a href="/dev/betriebe">Buchungen und Anfragen beantworten, QR-Codes zeigen, Zugänge geben</a></p>`,
}
