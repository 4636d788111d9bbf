import { html } from 'hono/html'
import { eintrag } from '../../../src/shell/eintrag'
import { finden } from '../../finden'
import { text } from '../../lesen'
import { modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { bildAntwort } from '../bildAntwort'
import { entscheiden } from './stand'
import type { Befund } from './typen'

const BEFUNDE: Record<Befund, string> = {
  gut: 'Bestätigt',
  geste: 'Geste fehlt',
  gesicht: 'Kein Gesicht',
  person: 'Andere Person',
  pruefung: 'Ein Mensch muss schauen',
}

/** Stands in for the comparison of faces, and for the people who look at what it can't tell. */
export const selfiepruefung = modul()

const wartende = ({ verifikation }: Zustand): Record<string, string> =>
  Object.fromEntries(
    Object.entries(verifikation.selfies).flatMap(([wer, { selfie }]) => (selfie ? [[wer, selfie]] : [])),
  )

selfiepruefung.post('/selfies', async (c) => {
  const befund = text((await c.req.parseBody()).befund)
  if (eintrag(BEFUNDE, befund)) c.get('zustand').verifikation.naechster = befund as Befund
  return c.redirect('/dev')
})

selfiepruefung.get('/selfies/:wer', (c) =>
  bildAntwort(c, finden(wartende(c.get('zustand')), c.req.param('wer'))),
)

selfiepruefung.post('/selfies/:wer/:antwort{ja|nein}', (c) => {
  const zustand = c.get('zustand')
  const { wer, antwort } = c.req.param()
  finden(wartende(zustand), wer)
  entscheiden(zustand, c.get('lager').dateien, finden(zustand.mitglieder, wer), antwort === 'ja')
  return c.redirect('/dev')
})

export const selfiepruefungTeil = (zustand: Zustand) =>
  html`<h2>Selfies</h2>
    <p>Der nächste Vergleich ergibt: <strong>${BEFUNDE[zustand.verifikation.naechster]}</strong></p>
    <p>${Object.entries(BEFUNDE).map(
      ([befund, knopf]) =>
        html`<form method="post" action="/dev/selfies">
          <input type="hidden" name="befund" value="${befund}" /><button>${knopf}</button>
        </form> `,
    )}</p>
    <table>
      ${Object.keys(wartende(zustand)).map(
        (wer) =>
          html`<tr><td><img src="/dev/selfies/${wer}" alt="" height="160" /></td><td>${wer}</td><td>
            <form method="post" action="/dev/selfies/${wer}/ja"><button>Ist die Person</button></form>
            <form method="post" action="/dev/selfies/${wer}/nein"><button>Nicht zu erkennen</button></form>
          </td></tr>`,
      )}
    </table>`
