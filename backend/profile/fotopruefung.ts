import { html } from 'hono/html'
import { finden } from '../finden'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { bildAntwort } from './bildAntwort'
import { bildGewechselt } from './echtheit/stand'
import type { Foto } from './typen'

/** What the review can find. */
const BEFUNDE: Record<string, { knopf: string } & Pick<Foto, 'status' | 'mangel'>> = {
  gut: { knopf: 'Freigeben', status: 'approved' },
  niemand: { knopf: 'Niemand zu sehen', status: 'rejected', mangel: 'niemand' },
  kind: { knopf: 'Kind im Bild', status: 'rejected', mangel: 'kind' },
  logo: { knopf: 'Ist ein Logo', status: 'rejected', mangel: 'logo' },
}

/** Stands in for the people who look at new photos. */
export const fotopruefung = modul()

const offene = ({ profile }: Zustand) =>
  Object.entries(profile).flatMap(([mitglied, { fotos }]) =>
    fotos.filter(({ status }) => status === 'review').map((foto) => ({ mitglied, foto })),
  )

const offenes = (zustand: Zustand, datei: string) =>
  finden(Object.fromEntries(offene(zustand).map((eines) => [eines.foto.datei, eines])), datei)

fotopruefung.get('/fotos/:datei', (c) =>
  bildAntwort(c, offenes(c.get('zustand'), c.req.param('datei')).foto.datei),
)

fotopruefung.post('/fotos/:datei/:befund', (c) => {
  const { knopf, ...ergebnis } = finden(BEFUNDE, c.req.param('befund'))
  const zustand = c.get('zustand')
  const { mitglied, foto } = offenes(zustand, c.req.param('datei'))
  Object.assign(foto, ergebnis)
  // What the selfie was compared with shows somebody else.
  if (ergebnis.status === 'rejected' && zustand.profile[mitglied]?.fotos[0]?.id === foto.id) {
    bildGewechselt(zustand, c.get('lager').dateien, finden(zustand.mitglieder, mitglied))
  }
  return c.redirect('/dev')
})

export function fotopruefungTeil(zustand: Zustand) {
  const fotos = offene(zustand)
  if (!fotos.length) return ''
  return html`<h2>Neue Fotos</h2>
    <table>
      ${fotos.map(
        ({ mitglied, foto: { datei } }) =>
          html`<tr><td><img src="/dev/fotos/${datei}" alt="" height="160" /></td><td>${mitglied}</td><td>${Object.entries(
            BEFUNDE,
          ).map(
            ([befund, { knopf }]) =>
              html`<form method="post" action="/dev/fotos/${datei}/${befund}"><button>${knopf}</button></form> `,
          )}</td></tr>`,
      )}
    </table>`
}
