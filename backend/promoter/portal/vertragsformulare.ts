import { html } from 'hono/html'
import { t } from '../../texte'
import type { Ruf } from '../../umgebung'
import { promoterstand, rolleVon } from '../rolle/stand'
import { verdeckt } from './iban'

const feld = (name: string, titel: string, wert: unknown = '') =>
  html`<label>${titel}<input name="${name}" value="${String(wert)}" required /></label>`

export const haekchen = (name: string, inhalt: unknown) =>
  html`<label><input type="checkbox" name="${name}" value="1" required /> ${inhalt}</label>`

const vertragHaken = () =>
  haekchen(
    'vertrag',
    html`${t('hw.vertrag_selbst_haken', 'Ich habe den Promoter-Vertrag gelesen.')}
      <a href="/promoter/vertrag" target="_blank">${t('pr.vertrag', 'Promoter-Vertrag')}</a>`,
  )

/** By which a member becomes a promoter, or how far that is. */
export function antrag(c: Ruf) {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const stand = promoterstand(zustand, ich)
  if (stand === 'gesperrt') return html`<p>${t('pr.gesperrt', 'Deine Promoter-Rolle ist gesperrt.')}</p>`
  if (rolleVon(zustand, ich.id)?.stand === 'beantragt') {
    return stand === 'antrag_offen'
      ? html`<p>${t('pr.eingereicht', 'Dein Antrag ist eingereicht. Wir melden uns.')}</p>`
      : html`<p>${t('rolle.vorgemerkt', 'Dein Antrag ist vorgemerkt ✓ — es fehlt nur noch dein Selfie.')}</p>
          <p><a class="knopf" href="/start">${t('rolle.gesicht', 'Gesicht jetzt bestätigen')}</a></p>`
  }
  return html`<p>
      ${t('pr.antrag_t', 'Du empfiehlst VELUN und verdienst an den Zahlungen deiner Kunden mit. Kein Einstiegsgeld, kein Mindestumsatz.')}
    </p>
    <form method="post" action="/promoter?formular=antrag#antrag">
      ${vertragHaken()} ${haekchen('volljaehrig', t('pr.selbst', 'Ich bin volljährig und arbeite auf eigene Rechnung.'))}
      <button>${t('pr.antrag_senden', 'Antrag einreichen')}</button>
    </form>`
}

/** Where the money goes; what was refused stays to be mended. */
export function auszahlung(c: Ruf, { name, strasse, ort, iban }: Record<string, unknown>) {
  const meine = rolleVon(c.get('zustand'), c.get('ich').id)?.auszahlung
  return html`${meine ? html`<p>${meine.name}, ${meine.strasse}, ${meine.ort}<br />${verdeckt(meine.iban)}</p>` : ''}
    <form method="post" action="/promoter?formular=auszahlungsdaten#auszahlungsdaten">
      ${feld('name', t('pr.name', 'Name'), name ?? meine?.name)}
      ${feld('strasse', t('pr.strasse', 'Strasse und Nummer'), strasse ?? meine?.strasse)}
      ${feld('ort', t('pr.ort', 'PLZ und Ort'), ort ?? meine?.ort)} ${feld('iban', 'IBAN', iban)} ${vertragHaken()}
      ${haekchen('richtig', t('pr.richtig', 'Das Konto gehört mir, und die Angaben stimmen.'))}
      <button>${t('g.speichern', 'Speichern')}</button>
    </form>`
}
