import { html } from 'hono/html'
import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { modul } from '../../umgebung'
import { paarwege } from './paarwege'
import { beideDa, schenken, sechsMonateUm } from './stand'
import type { Paar } from './typen'

const tabellen = {
  paare: tabelle<Paar>(
    { von: '', an: '', status: 'requested', faellig: 0, checkins: {}, geschenk: '' },
    { wessen: { von: 'eigen', an: 'eigen', 'checkins.#': 'beitrag' }, zwischen: true },
  ),
}

const entwicklung = modul()

/** What the team would do. */
entwicklung.post('/geschenk/:id', async (c) => {
  const { was } = await c.req.parseBody()
  schenken(c.get('zustand'), c.req.param('id'), String(was))
  return c.redirect('/dev')
})

/** The gift for couples. */
export const paar: Teil<typeof tabellen> = {
  tabellen,
  nach: 'ohne',
  routen: [paarwege],
  faellig: sechsMonateUm,
  entwicklung: {
    routen: entwicklung,
    zeigen: (c) => {
      const warten = Object.entries(c.get('zustand').paar.paare).filter(([, eines]) => beideDa(eines))
      return (
        warten.length > 0 &&
        html`<h2>Paare, die auf ihr Geschenk warten</h2>
          ${warten.map(
            ([id, { von, an }]) =>
              html`<form method="post" action="/dev/geschenk/${id}">${von} und ${an}: <input name="was" value="ein Abendessen zu zweit" /><button>Schenken</button></form>`,
          )}`
      )
    },
  },
}
