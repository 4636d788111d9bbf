import { html } from 'hono/html'
import { neueId } from '../kennung'
import { DEMO } from '../saat/demo'
import { MUSTER, WARNUNG } from '../saat/hinweise'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { modul } from '../umgebung'
import { type Gestellt, hinweise as routen } from './hinweise'
import { land } from './land'
import { raumwahl } from './raumwahl'

const tabellen = {
  alle: tabelle<Gestellt>({ hinweis: { art: 'info', titel: '', text: '' } }, { wessen: { fuer: 'eigen' } }),
  /** When a member has answered which. */
  beantwortet: tabelle<Record<string, number>>(
    {},
    { wessen: { $: 'eigen' }, vereinen: (bleibt, geht) => void Object.assign(bleibt, geht) },
  ),
  /** The day on which a member wanted to be asked another time. */
  vertagt: tabelle<Record<string, string>>({}, { wessen: { $: 'eigen' } }),
}

const stellen = modul()

stellen.post('/hinweise', async (c) => {
  const { fuer, was } = await c.req.parseBody()
  const { hinweise, mitglieder } = c.get('zustand')
  const wer = mitglieder[String(fuer)]
  const hinweis = MUSTER[String(was)]
  if (hinweis && wer) hinweise.alle[neueId()] = { hinweis, fuer: wer.id }
  else if (wer && was === 'Warnung') wer.konto.warnung = WARNUNG
  else if (wer && was === 'Aus Deutschland online') wer.online_aus = 'DE'
  return c.redirect('/dev')
})

/** What the service itself has to tell or ask a member. */
export const hinweise: Teil<typeof tabellen> = {
  tabellen,
  routen: [raumwahl, routen, land],
  entwicklung: {
    routen: stellen,
    zeigen: () => html`<h2>Hinweise des Dienstes</h2>
      <form method="post" action="/dev/hinweise">
        <select name="fuer">${DEMO.map(({ id, name }) => html`<option value="${id}">${name}</option>`)}</select>
        ${[...Object.keys(MUSTER), 'Warnung', 'Aus Deutschland online'].map((was) => html`<button name="was" value="${was}">${was}</button> `)}
      </form>`,
  },
}
