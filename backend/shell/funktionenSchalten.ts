import { html } from 'hono/html'
import { FUNKTIONEN, type Funktion } from '../../src/shell/typen'
import { Abweisung } from '../Abweisung'
import { finden } from '../finden'
import { DEMO } from '../saat/demo'
import { t } from '../texte'
import { modul } from '../umgebung'
import { funktionAn } from './funktionenAn'

/** Switches features on and off for single demo members. */
export const funktionen = modul()

funktionen.post('/funktionen/:id/:funktion', (c) => {
  const mitglied = finden(c.get('zustand').mitglieder, c.req.param('id'))
  const funktion = c.req.param('funktion') as Funktion
  if (!FUNKTIONEN.includes(funktion))
    throw new Abweisung(404, t('abw.funktion', 'Diese Funktion gibt es nicht.'))
  mitglied.funktionen[funktion] = !funktionAn(funktion, mitglied)
  return c.redirect(`/dev/funktionen#${funktion}`)
})

funktionen.get('/funktionen', (c) => {
  const { mitglieder } = c.get('zustand')
  return c.html(html`<!doctype html>
    <html lang="de">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>VELUN Funktionen</title>
      <style>
        html { color-scheme: light dark }
        body { font: 15px/1.4 system-ui; margin: 2rem }
        th { text-align: left; padding-right: 1rem }
        button { width: 4.5rem; opacity: 0.45 }
        .an { opacity: 1; font-weight: 700 }
      </style>
      <h1>Funktionen</h1>
      <p><a href="/dev">Zurück</a>. Die App fragt höchstens einmal in der Minute danach; neu laden geht schneller.</p>
      <form method="post">
        <table>
          <tr><th></th>${DEMO.map(({ name }) => html`<th>${name}</th>`)}</tr>
          ${FUNKTIONEN.map(
            (funktion) =>
              html`<tr id="${funktion}"><th>${funktion}</th>${DEMO.map(({ id }) => {
                const an = funktionAn(funktion, mitglieder[id])
                return html`<td><button class="${an ? 'an' : ''}" formaction="/dev/funktionen/${id}/${funktion}">${an ? 'an' : 'aus'}</button></td>`
              })}</tr>`,
          )}
        </table>
      </form>
    </html>`)
})
