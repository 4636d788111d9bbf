import { html } from 'hono/html'
import type { Teil } from '../Teil'
import { funktionen } from './funktionenSchalten'
import { shell as routen } from './shell'
import { website } from './website'

export const shell: Teil = {
  routen: [routen, website],
  entwicklung: {
    routen: funktionen,
    zeigen: () => html`<p><a href="/dev/funktionen">Funktionen ein- und ausschalten</a></p>`,
  },
}
