import { html } from 'hono/html'
import { nameVon } from '../../chats/wer'
import type { Teil } from '../../Teil'
import { modul } from '../../umgebung'

const routen = modul()

/** Whoever has written a better answer closes it. */
routen.post('/ungeholfen/:id', (c) => {
  delete c.get('zustand').support.ungeholfen[c.req.param('id')]
  return c.redirect('/dev')
})

/** What Pimo has still to learn. */
export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => {
    const zustand = c.get('zustand')
    const alle = Object.entries(zustand.support.ungeholfen)
    return (
      alle.length > 0 &&
      html`<h2>Hat nicht geholfen</h2>
        ${alle.map(
          ([id, { von, frage, thema }]) => html`<form method="post" action="/dev/ungeholfen/${id}">
            ${nameVon(zustand, von)}: «${frage}» · ${thema || 'kein Thema'} <button>Erledigt</button>
          </form>`,
        )}`
    )
  },
}
