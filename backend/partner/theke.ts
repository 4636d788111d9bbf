import { html, raw } from 'hono/html'
import { toString as alsQr } from 'qrcode'
import { finden } from '../finden'
import { nurLesen } from '../lager/beobachten'
import { text } from '../lesen'
import { type Anfrage, modul } from '../umgebung'
import { ausfuehren, type Meldung, meldungZeigen } from '../website/seitenformular'
import { webseite } from '../website/webseite'
import { websiteAdresse } from '../website/website'
import type { Zustand } from '../zustand'
import { anfrageBeantworten, terminText } from './anfragen'
import { betriebVon, buchungBeantworten, erschienen, slotAbsagen } from './buchen'
import { lebt, slotsVon } from './slots'

/** All that a business gets to know of a guest: the first name, or no more than its first letter. */
function gast({ mitglieder }: Zustand, wer: string, ganz = true): string {
  const [vorname = ''] = (mitglieder[wer]?.konto.display_name ?? '').split(' ')
  return ganz ? vorname : `${vorname.slice(0, 1)}.`
}

const KEINE = html`<p>Noch keine.</p>`

/** How the state of a booking or a request reads. */
const STAND: Record<string, string> = {
  bestaetigt: 'bestätigt',
  zurueckgezogen: 'zurückgezogen',
}

/** How many guests wait for an answer. */
export const wartende = ({ partner }: Zustand, id: string): number =>
  [...Object.values(nurLesen(partner.buchungen)), ...Object.values(nurLesen(partner.anfragen))].filter(
    ({ betrieb, status }) => betrieb === id && status === 'offen',
  ).length

/**
 * Where a business answers what members book and ask for, and finds the code to check in by. The pages lie below `basis`;
 * `pruefen` ends the call of whom the business isn't.
 */
export function theke(basis: string, pruefen: (c: Anfrage, betrieb: string) => void) {
  const routen = modul()

  async function seite(c: Anfrage, id: string, meldung?: Meldung) {
    const zustand = c.get('zustand')
    const betrieb = betriebVon(zustand, id)
    const { buchungen, anfragen, besuche } = zustand.partner
    const link = `${websiteAdresse(c)}/checkin/${betrieb.token}`
    const hier = <V extends { betrieb: string }>(tabelle: Record<string, V>) =>
      Object.entries(tabelle).filter(([, eine]) => eine.betrieb === id)
    const knopf = (wie: string, worte: string) => html`<button name="wie" value="${wie}">${worte}</button> `
    const antwort = html`<input
      name="antwort"
      aria-label="Antwort"
      placeholder="Antwort (freiwillig)"
      maxlength="300"
    /> `
    return webseite(
      betrieb.name,
      html`<p><a href="${basis}">Alle Betriebe</a></p>
        ${meldungZeigen(meldung)}
        <div class="qr">${raw(await alsQr(link, { type: 'svg', margin: 2 }))}</div>
        <p><a href="${link}">${link}</a></p>
        <h2>Buchungen</h2>
        ${hier(buchungen).length ? '' : KEINE}
        ${hier(buchungen).map(
          ([buchung, eine]) =>
            html`<form method="post" action="${basis}/buchungen/${buchung}">
              <b>${eine.start_lokal}</b> · ${gast(zustand, eine.von)} · ${eine.personen} Personen ·
              ${eine.erschienen ? 'erschienen' : (STAND[eine.status] ?? eine.status)} ${eine.nachricht && `· «${eine.nachricht}»`}
              ${
                lebt(eine) && !eine.erschienen
                  ? html`<br />${antwort}${knopf('bestaetigt', 'Bestätigen')}${knopf('abgelehnt', 'Ablehnen')}${knopf('erschienen', 'Ist da')}`
                  : ''
              }
            </form>`,
        )}
        <h2>Anfragen</h2>
        ${hier(anfragen).length ? '' : KEINE}
        ${hier(anfragen).map(
          ([anfrage, eine]) =>
            html`<form method="post" action="${basis}/anfragen/${anfrage}">
              <b>${terminText(eine)}</b> · ${gast(zustand, eine.von)} · ${eine.personen} Personen ·
              ${STAND[eine.status] ?? eine.status}
              ${eine.nachricht && `· «${eine.nachricht}»`}
              ${eine.vorschlag ? `· vorgeschlagen: ${terminText(eine.vorschlag)}` : ''}
              ${
                eine.status === 'offen'
                  ? html`<br />${antwort}${knopf('angenommen', 'Annehmen')}${knopf('abgelehnt', 'Ablehnen')}
                      <input type="date" name="datum" aria-label="Anderer Tag" />
                      <input type="time" name="zeit" aria-label="Andere Zeit" />
                      ${knopf('vorschlag', 'Vorschlagen')}`
                  : ''
              }
            </form>`,
        )}
        <h2>Besuche</h2>
        ${hier(besuche).length ? '' : KEINE}
        ${hier(besuche).map(
          ([, eine]) =>
            html`<p>
              ${eine.tag} · ${gast(zustand, eine.von, eine.name)} ${eine.sterne ? '★'.repeat(eine.sterne) : ''}
              ${eine.text ? `«${eine.text}»` : ''}
            </p>`,
        )}
        <h2>Termine</h2>
        <form method="post" action="${basis}/absagen/${id}">
          ${slotsVon(zustand, id, betrieb).map(
            ({ id: slot, start_lokal, leistung, frei, abgesagt }) =>
              html`<p>
                ${start_lokal} · ${leistung} · ${frei} frei
                ${abgesagt ? '· abgesagt' : html`<button name="slot" value="${slot}">Absagen</button>`}
              </p>`,
          )}
        </form>`,
    )
  }

  /** Does it for the business, whose page then shows what has come of it. */
  async function erledigen(c: Anfrage, betrieb: string, tun: () => void) {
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
