import { html } from 'hono/html'
import { eintrag } from '../../../src/shell/eintrag'
import { teilAntwort } from '../../media/chatmedien/teilAntwort'
import type { Teil } from '../../Teil'
import { modul } from '../../umgebung'
import { herunternehmen } from './herunternehmen'

const routen = modul()

routen.get('/meldungen/:id/:nr', (c) => {
  const { datei, typ = 'application/octet-stream' } =
    eintrag(c.get('zustand').chats.meldungen, c.req.param('id'))?.belege[Number(c.req.param('nr'))] ?? {}
  // Whatever members have sent must not run on a page of ours.
  return teilAntwort(c, datei, {
    'Content-Type': typ,
    'Content-Security-Policy': "default-src 'none'; sandbox",
  })
})

/** Whoever finds that the report is right takes down what it is about. */
routen.post('/meldungen/:id/entfernen', (c) => {
  const meldung = eintrag(c.get('zustand').chats.meldungen, c.req.param('id'))
  for (const { was } of meldung?.belege ?? []) if (was) herunternehmen(c, was)
  return c.redirect('/dev')
})

/** Whoever has looked at a report closes it, and nothing of what it kept stays. */
routen.post('/meldungen/:id', (c) => {
  const { meldungen } = c.get('zustand').chats
  const id = c.req.param('id')
  for (const { datei } of eintrag(meldungen, id)?.belege ?? []) {
    if (datei) c.get('lager').dateien.loeschen(datei)
  }
  delete meldungen[id]
  return c.redirect('/dev')
})

/** Stands in for the people who look at reports. */
export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => {
    const { chats, mitglieder } = c.get('zustand')
    const meldungen = Object.entries(chats.meldungen)
    const name = (wer: string) => mitglieder[wer]?.konto.display_name ?? 'Gelöscht'
    return (
      meldungen.length > 0 &&
      html`<h2>Gemeldet</h2>
        ${meldungen.map(
          ([
            id,
            { von, ueber, grund, text, belege },
          ]) => html`<form method="post" action="/dev/meldungen/${id}">
            ${name(von)} über ${name(ueber)}: ${grund} ${text} <button>Erledigt</button>
            ${belege.some(({ was }) => was) ? html`<button formaction="/dev/meldungen/${id}/entfernen">Entfernen</button>` : ''}
            <ul>
              ${belege.map(
                ({ worte, datei }, nr) =>
                  html`<li>${worte} ${datei ? html`<a href="/dev/meldungen/${id}/${nr}">Ansehen</a>` : ''}</li>`,
              )}
            </ul>
          </form>`,
        )}`
    )
  },
}
