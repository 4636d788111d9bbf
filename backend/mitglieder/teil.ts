import { html } from 'hono/html'
import type { CodeArt } from '../../src/promoter/typen'
import { ueberallAbmelden } from '../auth/sitzungen'
import { type Mitglied, NEUES_KONTO } from '../mitglied'
import { codeVon } from '../promoter/codes'
import { DEMO } from '../saat/demo'
import { demoMitglieder, demoNummer } from '../saat/mitglieder'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { modul, type Ruf } from '../umgebung'
import { websiteAdresse } from '../website/website'

const tabellen = tabelle<Mitglied>(
  { id: '', konto: NEUES_KONTO, nummer: '', geschlecht: '', geburtsdatum: '', zuletzt: 0, funktionen: {} },
  {
    wessen: { $: 'eigen', id: 'eigen', 'einlader.mitglied': 'fremd' },
    vereinen: (bleibt, geht) => {
      const [konto, anderes] = [bleibt.konto, geht.konto]
      bleibt.nummer ||= geht.nummer
      bleibt.geschlecht ||= geht.geschlecht
      bleibt.geburtsdatum ||= geht.geburtsdatum
      const beideNeu = bleibt.einlader && geht.einlader
      bleibt.einlader ??= geht.einlader
      if (bleibt.einlader && !beideNeu) bleibt.einlader.spaeter = true
      bleibt.teamrolle ??= geht.teamrolle
      konto.email ??= anderes.email
      konto.telefon_bestaetigt ||= anderes.telefon_bestaetigt
      konto.konto_gesichert ||= anderes.konto_gesichert
      konto.geburt_offen &&= anderes.geburt_offen
      konto.warnung = [konto.warnung, anderes.warnung].filter(Boolean).join('\n') || null
      // Whoever joins two accounts means to stay.
      konto.deletion_at = null
      if (bleibt.einlader?.mitglied === bleibt.id) delete bleibt.einlader
    },
  },
)

const routen = modul()

routen.get('/mitglieder', (c) =>
  c.json(DEMO.map(({ name, besonders }, i) => ({ nummer: demoNummer(i), name, besonders }))),
)

/** The member can't go on without a number, or can again. */
routen.post('/handypflicht/:id', (c) => {
  const konto = c.get('zustand').mitglieder[c.req.param('id')]?.konto
  if (konto && !konto.telefon_bestaetigt) konto.handy_pflicht = !konto.handy_pflicht
  return c.redirect('/dev')
})

routen.post('/abmelden/:id', (c) => {
  ueberallAbmelden(c.get('zustand'), c.req.param('id'))
  return c.redirect('/dev')
})

export const mitglieder: Teil<typeof tabellen> = {
  tabellen,
  nach: 'ohne',
  demo: (zustand) => {
    zustand.mitglieder = demoMitglieder()
  },
  entwicklung: { routen, zeigen: demoMitgliederZeigen },
}

function demoMitgliederZeigen(c: Ruf) {
  const zustand = c.get('zustand')
  const link = (art: CodeArt, id: string) => {
    const code = codeVon(zustand, art, id)
    return code && html`<a href="${websiteAdresse(c)}/${art}/${code}">${art}/${code}</a> `
  }
  const geraete = (id: string) =>
    Object.values(zustand.auth.sitzungen).filter(({ mitglied }) => mitglied === id).length
  const pflicht = (id: string) => {
    const konto = zustand.mitglieder[id]?.konto
    if (!konto || konto.telefon_bestaetigt) return ''
    return html`<form method="post" action="/dev/handypflicht/${id}"><button>${konto.handy_pflicht ? 'Handynummer freistellen' : 'Handynummer verlangen'}</button></form> `
  }
  return html`<h2>Demo-Mitglieder</h2>
    <table>
      ${DEMO.map(
        ({ id, name, besonders }) =>
          html`<tr><td>${name}</td><td>${zustand.mitglieder[id]?.nummer}</td><td>${besonders}</td><td>${link('f', id)}${link('p', id)}</td><td>${pflicht(id)}<form method="post" action="/dev/abmelden/${id}"><button>Überall abmelden (${geraete(id)})</button></form></td></tr>`,
      )}
    </table>`
}
