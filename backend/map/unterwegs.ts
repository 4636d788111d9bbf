import { html } from 'hono/html'
import type { Teil } from '../Teil'
import { modul } from '../umgebung'
import { demoOrte } from './demoorte'

const routen = modul()

routen.post('/demoorte', (c) => {
  demoOrte(c.get('zustand'))
  return c.redirect('/dev')
})

/** The demo members have no devices: after a day the map would have forgotten them. */
export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: () =>
    html`<h2>Freunde-Karte</h2>
      <form method="post" action="/dev/demoorte"><button>Demo-Mitglieder sind unterwegs</button></form>`,
}
