import { html } from 'hono/html'
import { bewerben } from '../../partner/portal/bewerbung'
import { t } from '../../texte'
import { modul, type Ruf } from '../../umgebung'
import { ausfuehren, kurz, type Meldung, meldungZeigen, nurVonHier } from '../../website/seitenformular'
import { webseite } from '../../website/webseite'
import { codeInhaber } from '../codes'
import { betriebsfelder } from './felder'
import { gebuehrEingefuehrt } from './gewinnen'

/** Where a business reads what it gets, and signs up by itself. A promoter's link makes it theirs. */
export const werden = modul()

function seite(c: Ruf, meldung?: Meldung, werte?: Record<string, unknown>) {
  const code = c.req.query('p') ?? ''
  const von = codeInhaber(c.get('zustand'), 'p', code)
  return webseite(
    t('pw.titel', 'Partner werden'),
    html`${von && html`<p>${t('pw.von', '{name} hat dich eingeladen.', { name: von.konto.display_name })}</p>`}
      <ul>
        <li>${t('pw.karte', 'Menschen aus deiner Gegend finden dich auf der Karte und in ihren Plänen.')}</li>
        <li>${t('pw.gruppen', 'Sie kommen zu zweit oder als Gruppe, mit Buchung oder Anfrage.')}</li>
        ${gebuehrEingefuehrt ? '' : html`<li>${t('pw.kosten', 'Im Moment kostet es nichts.')}</li>`}
      </ul>
      <p><a href="/partner-werden/portal">${t('pg.portal_knopf', 'Was Betriebe im Partner-Portal können')}</a></p>
      <form method="post" action="/partner-werden${von ? `?p=${encodeURIComponent(code)}` : ''}">
        ${meldungZeigen(meldung)} ${meldung?.ok ? '' : betriebsfelder(werte)}
        ${meldung?.ok ? '' : html`<button>${t('pw.anmelden', 'Betrieb anmelden')}</button>`}
      </form>`,
  )
}

werden.get('/partner-werden', (c) => c.html(seite(c)))

werden.post('/partner-werden', nurVonHier, kurz, async (c) => {
  const angaben = await c.req.parseBody()
  const meldung = await ausfuehren(() => {
    bewerben(c, angaben, codeInhaber(c.get('zustand'), 'p', c.req.query('p'))?.id ?? '')
    return t('pw.danke', 'Fast geschafft: Bestätige es mit dem Link, den wir dir geschickt haben.')
  })
  return c.html(seite(c, meldung, angaben))
})

werden.get('/partner-werden/portal', (c) =>
  c.html(
    webseite(
      t('pp.titel', 'Partner-Portal'),
      html`<ul>
          <li>${t('pw.p_antworten', 'Buchungen bestätigen und Anfragen beantworten, auch mit einem anderen Termin')}</li>
          <li>${t('pw.p_termine', 'Termine absagen: Wer gebucht hat, erfährt es sofort')}</li>
          <li>${t('pw.p_code', 'Den QR-Code zeigen, mit dem Gäste einchecken')}</li>
          <li>${t('pw.p_besuche', 'Lesen, wie es ihnen gefallen hat')}</li>
        </ul>
        <p><a class="knopf" href="/betriebsportal">${t('web.anmelden', 'Anmelden')}</a></p>`,
    ),
  ),
)
