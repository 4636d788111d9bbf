import { html } from 'hono/html'
import type { Betriebsstufe } from '../../../src/texts/kennungen/betriebe'
import type { NurLesbar } from '../../lager/beobachten'
import { gewonnene } from '../../partner/portal/bewerbung'
import { t } from '../../texte'
import { modul, type Ruf } from '../../umgebung'
import {
  ausfuehren,
  imWebAngemeldet,
  kurz,
  type Meldung,
  meldungZeigen,
  nurVonHier,
} from '../../website/seitenformular'
import { webseite } from '../../website/webseite'
import { nurPromoter } from '../rolle/nurPromoter'
import { istPromoter } from '../rolle/stand'
import { faellig, type Kontakt, kontakteVon, merken, NUR_GEMERKT, vergessen } from './kontakte'

/** The promoter's own list of businesses. */
export const liste = modul()

const stufentext = (stufe: Betriebsstufe) => t(`pg.st_${stufe}`, stufe)

function kontaktformular(id = '', kontakt?: NurLesbar<Kontakt>) {
  const feld = (name: 'name' | 'ort' | 'erinnern', worte: string, art = 'text') =>
    html`<label>${worte}<input name="${name}" type="${art}" maxlength="80" value="${kontakt?.[name] ?? ''}" /></label>`
  return html`<form method="post" action="/partner-portal">
    <input type="hidden" name="id" value="${id}" />
    ${feld('name', t('pg.f_name', 'Name des Betriebs'))} ${feld('ort', t('pg.f_ort', 'Ort'))}
    <label>
      ${t('pg.f_stufe', 'Wie steht es?')}
      <select name="stufe">
        ${NUR_GEMERKT.map(
          (stufe) =>
            html`<option value="${stufe}" ${kontakt?.stufe === stufe ? 'selected' : ''}>${stufentext(stufe)}</option>`,
        )}
      </select>
    </label>
    ${feld('erinnern', t('pg.f_erinnern', 'Erinnern am'), 'date')}
    <button>${t('g.speichern', 'Speichern')}</button>
    ${id && html`<button name="wie" value="weg">${t('g.loeschen', 'Löschen')}</button>`}
  </form>`
}

function seite(c: Ruf, meldung?: Meldung) {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const gemeldete = gewonnene(zustand.partnerportal.bewerbungen, ich)
  const kontakte = kontakteVon(zustand, ich)
  return webseite(
    t('pg.pipe_titel', 'Meine Partner'),
    html`${meldungZeigen(meldung)}
      <p><a class="knopf" href="/promoter#betrieb-melden">🏪 ${t('pg.wz_knopf', 'Betrieb melden')}</a></p>
      <section id="v-pipeline">
        ${gemeldete.length || kontakte.length ? '' : html`<p>${t('pg.leer', 'Noch kein Betrieb auf deiner Liste.')}</p>`}
        <ul>
          ${gemeldete.map(([, { name, ort, stufe }]) => html`<li><b>${name}</b>, ${ort}: ${stufentext(stufe)}</li>`)}
        </ul>
        ${kontakte.map(
          ([id, kontakt]) =>
            html`<details>
              <summary>
                ${faellig(kontakt) ? '⏰ ' : ''}<b>${kontakt.name}</b>${kontakt.ort && `, ${kontakt.ort}`}:
                ${stufentext(kontakt.stufe)}
              </summary>
              ${kontaktformular(id, kontakt)}
            </details>`,
        )}
      </section>
      <section id="v-erfassen">
        <h2>${t('pg.erfassen', 'Partner erfassen')}</h2>
        <p>${t('pg.erfassen_t', 'Nur für dich, damit du keinen vergisst. Der Betrieb erfährt davon nichts.')}</p>
        ${kontaktformular()}
      </section>`,
  )
}

// Whoever is no promoter looks for the businesses' own entrance.
liste.get('/partner-portal', imWebAngemeldet, (c) =>
  istPromoter(c.get('zustand'), c.get('ich').id) ? c.html(seite(c)) : c.redirect('/betriebsportal'),
)

liste.post('/partner-portal', nurVonHier, kurz, imWebAngemeldet, async (c) => {
  const angaben = await c.req.parseBody()
  const meldung = await ausfuehren(() => {
    nurPromoter(c.get('zustand'), c.get('ich').id)
    if (angaben.wie === 'weg') vergessen(c, angaben.id)
    else merken(c, angaben)
    return t('pg.gespeichert', 'Gespeichert.')
  })
  return c.html(seite(c, meldung))
})
