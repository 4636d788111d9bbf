import { html } from 'hono/html'
import { finden } from '../finden'
import { nurLesen } from '../lager/beobachten'
import type { Teil } from '../Teil'
import { modul, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { bytesLoeschen } from './chatmedien/chatmedien'
import { teilAntwort } from './chatmedien/teilAntwort'

interface Bild {
  von: string
  /** None while somebody has yet to look at it. */
  stand?: string
  dateien: Parameters<typeof bytesLoeschen>[1]['dateien']
}

interface Angaben<B> {
  /** Below `/dev`. */
  weg: string
  titel: string
  alle: (zustand: Zustand) => Record<string, B>
  /** What follows from a yes or a no; the bytes of what is refused are gone by then. */
  entscheiden: (zustand: Zustand, id: string, bild: B, gut: boolean) => void
}

/** Stands in for the people who look at pictures that the review has held. */
export function bildpruefung<B extends Bild>({ weg, titel, alle, entscheiden }: Angaben<B>) {
  const routen = modul()

  routen.get(`/${weg}/:id`, (c) => {
    const { dateien } = finden(alle(c.get('zustand')), c.req.param('id'))
    return teilAntwort(c, dateien.still ?? dateien.ganz, { 'Content-Type': 'image/jpeg' })
  })

  routen.post(`/${weg}/:id/:antwort{ja|nein}`, (c) => {
    const zustand = c.get('zustand')
    const { id, antwort } = c.req.param()
    const bild = finden(alle(zustand), id)
    if (antwort === 'nein') bytesLoeschen(c, bild)
    entscheiden(zustand, id, bild, antwort === 'ja')
    return c.redirect('/dev')
  })

  function zeigen(c: Ruf) {
    const { mitglieder } = c.get('zustand')
    const offene = Object.entries(nurLesen(alle(c.get('zustand')))).filter(([, { stand }]) => !stand)
    return (
      offene.length > 0 &&
      html`<h2>${titel}</h2>
        ${offene.map(
          ([id, { von }]) => html`<form method="post">
            <img src="/dev/${weg}/${id}" alt="" width="90" /> ${mitglieder[von]?.konto.display_name}
            <button formaction="/dev/${weg}/${id}/ja">Zeigen</button>
            <button formaction="/dev/${weg}/${id}/nein">Ablehnen</button>
          </form>`,
        )}`
    )
  }

  return { routen, zeigen } satisfies Teil['entwicklung']
}
