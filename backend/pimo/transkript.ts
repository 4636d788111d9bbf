import { html } from 'hono/html'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { hochgeladen } from '../hochgeladen/hochgeladen'
import { text } from '../lesen'
import type { Teil } from '../Teil'
import { t } from '../texte'
import { modul } from '../umgebung'
import { nurMitEinwilligung } from './einwilligung'

const LAENGSTENS = 2000

/** Turns a spoken answer into text. In development the page for developers says what was understood. */
export const transkript = modul()

transkript.post('/me/pimo/transkript', async (c) => {
  bremsen(c, 'pimo transkript', 100)
  nurMitEinwilligung(c)
  await hochgeladen(c)
  const { gehoert } = c.get('zustand').pimo
  if (!gehoert) {
    throw new Abweisung(
      422,
      t('abw.nicht_verstanden', 'Das war nicht zu verstehen. Sag es noch einmal, oder tipp es ein.'),
    )
  }
  return c.json({ text: gehoert })
})

const routen = modul()

routen.post('/gehoert', async (c) => {
  const { worte } = await c.req.parseBody()
  c.get('zustand').pimo.gehoert = text(worte).trim().slice(0, LAENGSTENS)
  return c.redirect('/dev')
})

export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => html`<h2>PIMO</h2>
    <p>Aus jeder Aufnahme wird: «${c.get('zustand').pimo.gehoert || 'nicht zu verstehen'}»</p>
    <form method="post" action="/dev/gehoert">
      <input name="worte" aria-label="Gesprochenes" /><button>So verstehen</button>
    </form>`,
}
