import { html } from 'hono/html'
import { finden } from '../../finden'
import { nurLesen } from '../../lager/beobachten'
import { bytesLoeschen } from '../../media/chatmedien/chatmedien'
import { teilAntwort } from '../../media/chatmedien/teilAntwort'
import type { Teil } from '../../Teil'
import { modul } from '../../umgebung'

const routen = modul()

routen.get('/album/:id', (c) => {
  const { dateien } = finden(c.get('zustand').album.fotos, c.req.param('id'))
  return teilAntwort(c, dateien.ganz, { 'Content-Type': 'image/jpeg' })
})

routen.post('/album/:id/:stand', (c) => {
  const { fotos } = c.get('zustand').album
  const id = c.req.param('id')
  const foto = finden(fotos, id)
  if (c.req.param('stand') === 'approved') foto.stand = 'approved'
  else {
    bytesLoeschen(c, foto)
    delete fotos[id]
  }
  return c.redirect('/dev')
})

/** Stands in for the people who look at photos that the review has held. */
export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => {
    const offene = Object.entries(nurLesen(c.get('zustand').album.fotos)).filter(([, { stand }]) => !stand)
    return (
      offene.length > 0 &&
      html`<h2>Fotos in Alben</h2>
        ${offene.map(
          ([id]) => html`<form method="post">
            <img src="/dev/album/${id}" alt="" width="90" />
            <button formaction="/dev/album/${id}/approved">Zeigen</button>
            <button formaction="/dev/album/${id}/rejected">Ablehnen</button>
          </form>`,
        )}`
    )
  },
}
