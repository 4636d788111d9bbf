import { html } from 'hono/html'
import { zahl } from '../lesen'
import { vieleDazu } from '../saat/menschen/menschen'
import type { Teil } from '../Teil'
import { modul } from '../umgebung'

const HOECHSTENS = 1000

const routen = modul()

routen.post('/menschen', async (c) => {
  const { anzahl } = await c.req.parseBody()
  vieleDazu(c.get('zustand'), Math.max(0, Math.min(HOECHSTENS, Math.round(zahl(anzahl)))))
  return c.redirect('/dev')
})

/** More people for the deck, to try how it does among many. */
export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => html`<h2>Entdecken</h2>
    <p>${Object.keys(c.get('zustand').mitglieder).length} Mitglieder.
      <form method="post" action="/dev/menschen">
        <input type="hidden" name="anzahl" value="300" /><button>300 weitere dazu</button>
      </form>
    </p>`,
}
