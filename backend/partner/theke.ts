import { html, raw } from 'hono/html'
import { toString as alsQr } from 'qrcode'
import { finden } from '../finden'
import { nurLesen } from '../lager/beobachten'
import { text } from '../lesen'
import { t } from '../texte'
import { modul, type Ruf } from '../umgebung'
import { ausfuehren, type Meldung, meldungZeigen } from '../website/seitenformular'
import { webseite } from '../website/webseite'
import { websiteAdresse } from '../website/website'
import type { Zustand } from '../zustand'
import { anfrageBeantworten, kommtErst, terminText } from './anfragen'
import { betriebVon, buchungBeantworten, erschienen, kannErscheinen, kommtNoch, slotAbsagen } from './buchen'
import { slotsVon } from './slots'
import type { Anfrage, Buchung } from './typen'

/** All that a business gets to know of a guest: the first name, or no more than its first letter. */
function gast({ mitglieder }: Zustand, wer: string, ganz = true): string {
  const [vorname = ''] = (mitglieder[wer]?.konto.display_name ?? '').split(' ')
  return ganz ? vorname : `${vorname.slice(0, 1)}.`
}

const nichts = () => html`<p>${t('pp.nichts', 'Noch nichts.')}</p>`

/** How the state of a booking or a request reads. */
const STAND: Record<(Buchung | Anfrage)['status'], () => string> = {
  offen: () => t('partnerportal.bu_offen', 'offen'),
  bestaetigt: () => t('partnerportal.bu_bestaetigt', 'bestätigt'),
  angenommen: () => t('partnerportal.st_angenommen', 'angenommen'),
  abgelehnt: () => t('partnerportal.bu_abgelehnt', 'abgelehnt'),
  storniert: () => t('partnerportal.bu_storniert', 'storniert'),
  zurueckgezogen: () => t('partnerportal.st_zurueckgezogen', 'zurückgezogen'),
}

const personenText = (n: number): string =>
  n === 1 ? t('partnerkarte.eine_person', '1 Person') : t('partnerportal.an_personen', '{n} Personen', { n })

/** How many guests wait for an answer. */
export const wartende = ({ partner }: Zustand, id: string): number =>
  [...Object.values(nurLesen(partner.buchungen)), ...Object.values(nurLesen(partner.anfragen))].filter(
    ({ betrieb, status }) => betrieb === id && status === 'offen',
  ).length

/**
 * Where a business answers what members book and ask for, and finds the code to check in by. The pages lie below `basis`;
 * `pruefen` ends the call of whom the business isn't.
 */
export function theke(basis: string, pruefen: (c: Ruf, betrieb: string) => void) {
  const routen = modul()

  async function seite(c: Ruf, id: string, meldung?: Meldung) {
    const zustand = c.get('zustand')
    const betrieb = betriebVon(zustand, id)
    const { buchungen, anfragen, besuche } = zustand.partner
    const link = `${websiteAdresse(c)}/checkin/${betrieb.token}`
    const hier = <V extends { betrieb: string }>(tabelle: Record<string, V>) =>
      Object.entries(tabelle).filter(([, eine]) => eine.betrieb === id)
    const knopf = (wie: string, worte: string) => html`<button name="wie" value="${wie}">${worte}</button> `
    const antwort = html`<input
      name="antwort"
      placeholder="${t('pp.antwort', 'Antwort (freiwillig)')}"
      maxlength="300"
    /> `
    return webseite(
      betrieb.name,
      html`<p><a href="${basis}">${t('pp.alle', 'Alle Betriebe')}</a></p>
        ${meldungZeigen(meldung)}
        <div class="qr">${raw(await alsQr(link, { type: 'svg', margin: 2 }))}</div>
        <p><a href="${link}">${link}</a></p>
        <h2>${t('abu.buchungen', 'Buchungen')}</h2>
        ${hier(buchungen).length ? '' : nichts()}
        ${hier(buchungen).map(
          ([buchung, eine]) =>
            html`<form method="post" action="${basis}/buchungen/${buchung}">
              <b>${eine.start_lokal}</b> · ${gast(zustand, eine.von)} · ${personenText(eine.personen)} ·
              ${eine.erschienen ? t('partnerportal.ka_erschienen', 'erschienen') : STAND[eine.status]()} ${eine.nachricht && `· «${eine.nachricht}»`}
              ${
                kommtNoch(eine)
                  ? html`<br />${antwort}${knopf('bestaetigt', t('code.bestaetigen', 'Bestätigen'))}${knopf('abgelehnt', t('pe.ablehnen', 'Ablehnen'))}`
                  : ''
              }
              ${kannErscheinen(eine) ? knopf('erschienen', t('pp.ist_da', 'Ist da')) : ''}
            </form>`,
        )}
        <h2>${t('abu.anfragen', 'Anfragen')}</h2>
        ${hier(anfragen).length ? '' : nichts()}
        ${hier(anfragen).map(
          ([anfrage, eine]) =>
            html`<form method="post" action="${basis}/anfragen/${anfrage}">
              <b>${terminText(eine)}</b> · ${gast(zustand, eine.von)} · ${personenText(eine.personen)} ·
              ${STAND[eine.status]()}
              ${eine.nachricht && `· «${eine.nachricht}»`}
              ${eine.vorschlag ? `· ${t('pp.vorgeschlagen', 'vorgeschlagen: {wann}', { wann: terminText(eine.vorschlag) })}` : ''}
              ${
                eine.status === 'offen'
                  ? html`<br />${antwort}${kommtErst(eine, betrieb.zone) ? knopf('angenommen', t('pe.annehmen', 'Annehmen')) : ''}${knopf('abgelehnt', t('pe.ablehnen', 'Ablehnen'))}
                      <input type="date" name="datum" aria-label="${t('pp.tag', 'Anderer Tag')}" />
                      <input type="time" name="zeit" aria-label="${t('pp.zeit', 'Andere Zeit')}" />
                      ${knopf('vorschlag', t('pp.vorschlagen', 'Vorschlagen'))}`
                  : ''
              }
            </form>`,
        )}
        <h2>${t('pp.besuche', 'Besuche')}</h2>
        ${hier(besuche).length ? '' : nichts()}
        ${hier(besuche).map(
          ([, eine]) =>
            html`<p>
              ${eine.tag} · ${gast(zustand, eine.von, eine.name)} ${eine.sterne ? '★'.repeat(eine.sterne) : ''}
              ${eine.text ? `«${eine.text}»` : ''}
            </p>`,
        )}
        <h2>${t('pp.termine', 'Termine')}</h2>
        <form method="post" action="${basis}/absagen/${id}">
          ${slotsVon(zustand, id, betrieb).map(
            ({ id: slot, start_lokal, leistung, frei, abgesagt }) =>
              html`<p>
                ${start_lokal} · ${leistung} · ${t('planer.frei', '{n} frei', { n: frei })}
                ${abgesagt ? `· ${t('pe.abgesagt', 'abgesagt')}` : html`<button name="slot" value="${slot}">${t('pp.absagen', 'Absagen')}</button>`}
              </p>`,
          )}
        </form>`,
    )
  }

  /** Does it for the business, whose page then shows what has come of it. */
  async function erledigen(c: Ruf, betrieb: string, tun: () => void) {
    pruefen(c, betrieb)
    const meldung = await ausfuehren(() => {
      tun()
      return ''
    })
    return meldung.fehler ? c.html(seite(c, betrieb, meldung)) : c.redirect(`${basis}/${betrieb}`)
  }

  routen.get('/:id', (c) => {
    pruefen(c, c.req.param('id'))
    return c.html(seite(c, c.req.param('id')))
  })

  routen.post('/buchungen/:id', async (c) => {
    const [zustand, id] = [c.get('zustand'), c.req.param('id')]
    const { wie, antwort } = await c.req.parseBody()
    return erledigen(c, finden(zustand.partner.buchungen, id).betrieb, () => {
      if (wie === 'erschienen') erschienen(zustand, id)
      else buchungBeantworten(zustand, id, wie === 'bestaetigt' ? wie : 'abgelehnt', text(antwort).trim())
    })
  })

  routen.post('/anfragen/:id', async (c) => {
    const [zustand, id] = [c.get('zustand'), c.req.param('id')]
    const { wie, antwort, datum, zeit } = await c.req.parseBody()
    const was =
      wie === 'vorschlag'
        ? { datum: text(datum), zeit: text(zeit) }
        : wie === 'angenommen'
          ? wie
          : 'abgelehnt'
    return erledigen(c, finden(zustand.partner.anfragen, id).betrieb, () =>
      anfrageBeantworten(zustand, id, was, text(antwort).trim()),
    )
  })

  routen.post('/absagen/:id', async (c) => {
    const id = c.req.param('id')
    const { slot } = await c.req.parseBody()
    return erledigen(c, id, () => slotAbsagen(c.get('zustand'), id, text(slot)))
  })

  return routen
}
