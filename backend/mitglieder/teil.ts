import { html } from 'hono/html'
import type { CodeArt } from '../../src/promoter/typen'
import { type Mitglied, NEUES_KONTO } from '../mitglied'
import { codeVon } from '../promoter/codes'
import { DEMO } from '../saat/demo'
import { demoMitglieder, demoNummer } from '../saat/mitglieder'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { type Anfrage, modul } from '../umgebung'
import { websiteAdresse } from '../website'

const tabellen = tabelle<Mitglied>(
  { id: '', konto: NEUES_KONTO, nummer: '', geschlecht: '', geburtsdatum: '', zuletzt: 0, funktionen: {} },
  {
    wessen: { $: 'eigen', id: 'eigen', 'einlader.mitglied': 'fremd' },
    vereinen: (bleibt, geht) => {
      bleibt.nummer ||= geht.nummer
      bleibt.konto.email ??= geht.konto.email
      if (bleibt.einlader?.mitglied === bleibt.id) delete bleibt.einlader
    },
  },
)

const routen = modul()

routen.get('/mitglieder', (c) =>
  c.json(DEMO.map(({ name, besonders }, i) => ({ nummer: demoNummer(i), name, besonders }))),
)

routen.post('/abmelden/:id', (c) => {
  const { sitzungen } = c.get('zustand').auth
  for (const [hash, { mitglied }] of Object.entries(sitzungen)) {
    if (mitglied === c.req.param('id')) delete sitzungen[hash]
  }
  return c.redirect('/dev')
})

export const mitglieder: Teil<typeof tabellen> = {
  tabellen,
  demo: (zustand) => {
    zustand.mitglieder = demoMitglieder()
  },
  entwicklung: { routen, zeigen: demoMitgliederZeigen },
}

function demoMitgliederZeigen(c: Anfrage) {
  const zustand = c.get('zustand')
  const link = (art: CodeArt, id: string) => {
    const code = codeVon(zustand, art, id)
    return code && html`<a href="${websiteAdresse(c)}/${art}/${code}">${art}/${code}</a> `
  }
  const geraete = (id: string) =>
    Object.values(zustand.auth.sitzungen).filter(({ mitglied }) => mitglied === id).length
  return html`<h2>Demo-Mitglieder</h2>
    <table>
      ${DEMO.map(
        ({ id, name, besonders }, i) =>
          html`<tr><td>${name}</td><td>${demoNummer(i)}</td><td>${besonders}</td><td>${link('f', id)}${link('p', id)}</td><td><form method="post" action="/dev/abmelden/${id}"><button>Überall abmelden (${geraete(id)})</button></form></td></tr>`,
      )}
    </table>`
}
