import { html } from 'hono/html'
import { SPARTEN } from '../../partner/sparten'
import { t } from '../../texte'

/** What a form asks of a business that would like to be a partner; what was typed stays when it was refused. */
export function betriebsfelder(werte: Record<string, unknown> = {}) {
  const feld = (name: string, worte: string, art = 'text') =>
    html`<label>${worte}<input name="${name}" type="${art}" maxlength="254" value="${String(werte[name] ?? '')}" required /></label>`
  return html`${feld('name', t('pg.f_name', 'Name des Betriebs'))}
    <label>
      ${t('pg.f_art', 'Was für ein Betrieb ist es?')}
      <select name="kategorie" required>
        <option value=""></option>
        ${Object.entries(SPARTEN).map(
          ([sparte, [emoji, , ...kategorien]]) =>
            html`<optgroup label="${emoji} ${t(`partner.hs.${sparte}`, sparte)}">
              ${kategorien.map(
                (eine) =>
                  html`<option value="${eine}" ${werte.kategorie === eine ? 'selected' : ''}>
                    ${t(`partner.kat.${eine}`, eine)}
                  </option>`,
              )}
            </optgroup>`,
        )}
      </select>
    </label>
    ${feld('ort', t('pg.f_ort', 'Ort'))}
    ${feld('email', t('pp.adresse', 'E-Mail-Adresse des Betriebs'), 'email')}`
}
