import { html, raw } from 'hono/html'
import QRCode from 'qrcode'
import { text } from '../lesen'
import type { Teil } from '../Teil'
import { modul } from '../umgebung'
import { websiteAdresse } from '../website/website'
import type { Zustand } from '../zustand'
import { anfrageBeantworten, terminText } from './anfragen'
import { betriebVon, buchungBeantworten, erschienen, slotAbsagen } from './buchen'
import { lebt, slotsVon } from './slots'

const routen = modul()

/** All that a business gets to know of a guest: the first name, or no more than its first letter. */
function gast({ mitglieder }: Zustand, wer: string, ganz = true): string {
  const [vorname = ''] = (mitglieder[wer]?.konto.display_name ?? '').split(' ')
  return ganz ? vorname : `${vorname.slice(0, 1)}.`
}

routen.get('/betriebe', (c) => {
  const zustand = c.get('zustand')
  const offen = (id: string) =>
    [...Object.values(zustand.partner.buchungen), ...Object.values(zustand.partner.anfragen)].filter(
      ({ betrieb, status }) => betrieb === id && status === 'offen',
    ).length
  return c.html(
    seite(
      'Partnerbetriebe',
      html`<p><a href="/dev">Zurück</a></p>
        <ul>
          ${Object.entries(zustand.partner.betriebe).map(
            ([id, { name, ort }]) =>
              html`<li><a href="/dev/betriebe/${id}">${name}</a>, ${ort} ${offen(id) ? html`<b>${offen(id)} offen</b>` : ''}</li>`,
          )}
        </ul>`,
    ),
  )
})

routen.get('/betriebe/:id', async (c) => {
  const [zustand, id] = [c.get('zustand'), c.req.param('id')]
  const betrieb = betriebVon(zustand, id)
  const { buchungen, anfragen, besuche } = zustand.partner
  const link = `${websiteAdresse(c)}/checkin/${betrieb.token}`
  const hier = <V extends { betrieb: string }>(tabelle: Record<string, V>) =>
    Object.entries(tabelle).filter(([, eine]) => eine.betrieb === id)
  const knopf = (wie: string, worte: string) => html`<button name="wie" value="${wie}">${worte}</button> `
  const antwort = html`<input name="antwort" placeholder="Antwort (freiwillig)" maxlength="300" /> `
  return c.html(
    seite(
      betrieb.name,
      html`<p><a href="/dev/betriebe">Alle Betriebe</a></p>
        <div class="qr">${raw(await QRCode.toString(link, { type: 'svg', margin: 2 }))}</div>
        <p><a href="${link}">${link}</a></p>
        <h2>Buchungen</h2>
        ${hier(buchungen).map(
          ([buchung, eine]) =>
            html`<form method="post" action="/dev/betriebe/buchungen/${buchung}">
              <b>${eine.start_lokal}</b> · ${gast(zustand, eine.von)} · ${eine.personen} Personen ·
              ${eine.erschienen ? 'erschienen' : eine.status} ${eine.nachricht && `· «${eine.nachricht}»`}
              ${
                lebt(eine) && !eine.erschienen
                  ? html`<br />${antwort}${knopf('bestaetigt', 'Bestätigen')}${knopf('abgelehnt', 'Ablehnen')}${knopf('erschienen', 'Ist da')}`
                  : ''
              }
            </form>`,
        )}
        <h2>Anfragen</h2>
        ${hier(anfragen).map(
          ([anfrage, eine]) =>
            html`<form method="post" action="/dev/betriebe/anfragen/${anfrage}">
              <b>${terminText(eine)}</b> · ${gast(zustand, eine.von)} · ${eine.personen} Personen · ${eine.status}
              ${eine.nachricht && `· «${eine.nachricht}»`}
              ${eine.vorschlag ? `· vorgeschlagen: ${terminText(eine.vorschlag)}` : ''}
              ${
                eine.status === 'offen'
                  ? html`<br />${antwort}${knopf('angenommen', 'Annehmen')}${knopf('abgelehnt', 'Ablehnen')}
                      <input type="date" name="datum" /> <input type="time" name="zeit" />
                      ${knopf('vorschlag', 'Vorschlagen')}`
                  : ''
              }
            </form>`,
        )}
        <h2>Besuche</h2>
        ${hier(besuche).map(
          ([, eine]) =>
            html`<p>
              ${eine.tag} · ${gast(zustand, eine.von, eine.name)} ${eine.sterne ? '★'.repeat(eine.sterne) : ''}
              ${eine.text ? `«${eine.text}»` : ''}
            </p>`,
        )}
        <h2>Termine</h2>
        <form method="post" action="/dev/betriebe/${id}/absagen">
          ${slotsVon(zustand, id, betrieb).map(
            ({ id: slot, start_lokal, leistung, frei, abgesagt }) =>
              html`<p>
                ${start_lokal} · ${leistung} · ${frei} frei
                ${abgesagt ? '· abgesagt' : html`<button name="slot" value="${slot}">Absagen</button>`}
              </p>`,
          )}
        </form>`,
    ),
  )
})

routen.post('/betriebe/buchungen/:id', async (c) => {
  const [zustand, id] = [c.get('zustand'), c.req.param('id')]
  const { wie, antwort } = await c.req.parseBody()
  if (wie === 'erschienen') erschienen(zustand, id)
  else buchungBeantworten(zustand, id, wie === 'bestaetigt' ? wie : 'abgelehnt', text(antwort).trim())
  return c.redirect(`/dev/betriebe/${zustand.partner.buchungen[id]?.betrieb}`)
})

routen.post('/betriebe/anfragen/:id', async (c) => {
  const [zustand, id] = [c.get('zustand'), c.req.param('id')]
  const { wie, antwort, datum, zeit } = await c.req.parseBody()
  const termin = { datum: text(datum), zeit: text(zeit) }
  const was = wie === 'vorschlag' ? termin : wie === 'angenommen' ? wie : 'abgelehnt'
  anfrageBeantworten(zustand, id, was, text(antwort).trim())
  return c.redirect(`/dev/betriebe/${zustand.partner.anfragen[id]?.betrieb}`)
})

routen.post('/betriebe/:id/absagen', async (c) => {
  const { slot } = await c.req.parseBody()
  slotAbsagen(c.get('zustand'), c.req.param('id'), text(slot))
  return c.redirect(`/dev/betriebe/${c.req.param('id')}`)
})

const seite = (titel: string, inhalt: ReturnType<typeof html>) =>
  html`<!doctype html>
    <html lang="de">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>VELUN ${titel}</title>
      <style>
        html { color-scheme: light dark }
        body { font: 16px/1.5 system-ui; max-width: 60rem; margin: 2rem auto; padding: 0 1rem }
        form { margin: 0.8rem 0 }
        .qr svg { width: 14rem; height: 14rem }
      </style>
      <h1>${titel}</h1>
      ${inhalt}
    </html>`

/** Plays the businesses: answers what members book and ask for, and shows the code to check in by. */
export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: () => html`<h2>Partnerbetriebe</h2>
    <p><a href="/dev/betriebe">Buchungen und Anfragen beantworten, QR-Codes zeigen</a></p>`,
}
