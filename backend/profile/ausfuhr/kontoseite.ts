import { html } from 'hono/html'
import { codeSchicken } from '../../auth/codeAnMich'
import { codeEinloesen, codeUnterwegs } from '../../auth/codes'
import { beenden } from '../../auth/sitzungen'
import { webSitzung } from '../../auth/webanmeldung'
import { bremsen } from '../../bremsen'
import type { Mitglied } from '../../mitglied'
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
import { meineDaten } from './meineDaten'
import { verschlossenes } from './verschlossenes'
import { zippen } from './zippen'

export const kontoseite = modul()

kontoseite.get('/konto', imWebAngemeldet, (c) => c.html(seite(c)))

/** Whoever holds the open phone gets to this page, but not to what the member has locked away. */
kontoseite.post('/konto', nurVonHier, kurz, imWebAngemeldet, async (c) => {
  const meldung = await ausfuehren(() => {
    const { an } = codeSchicken(c, beweis(c.get('ich')), (code) =>
      t('code.daten', '{code} gibt alle deine Daten heraus. Gib den Code niemandem weiter.', { code }),
    )
    return t('konto.sichern_unterwegs', 'Code an {email} geschickt — bitte eingeben.', { email: an })
  })
  return c.html(seite(c, meldung))
})

kontoseite.get('/konto/daten.zip', imWebAngemeldet, (c) =>
  verschlossenes(c.get('zustand'), c.get('ich')) ? c.redirect('/konto') : herunterladen(c),
)

kontoseite.post('/konto/daten.zip', nurVonHier, kurz, imWebAngemeldet, async (c) => {
  const { code } = await c.req.parseBody()
  const { fehler } = await ausfuehren(() => {
    codeEinloesen(c, beweis(c.get('ich')), code)
    return ''
  })
  return fehler ? c.html(seite(c, { fehler })) : herunterladen(c)
})

kontoseite.post('/konto/abmelden', nurVonHier, (c) => {
  beenden(c.get('zustand'), webSitzung(c))
  return c.redirect('/login')
})

const beweis = ({ id }: Mitglied) => `daten:${id}`

function herunterladen(c: Ruf): Response {
  const { id } = c.get('ich')
  bremsen(c, `export:${id}`, 10)
  return c.body(zippen(meineDaten(c.get('lager'), id)), 200, {
    'Content-Type': 'application/zip',
    'Content-Disposition': 'attachment; filename="velun-daten.zip"',
    'Cache-Control': 'no-store',
  })
}

const seite = (c: Ruf, meldung?: Meldung) =>
  webseite(
    t('konto.titel', 'Mein Konto'),
    html`<p>${c.get('ich').konto.display_name}</p>
      <h2>${t('konto.daten', 'Meine Daten')}</h2>
      <p>
        ${t('web.daten_text', 'Alles, was VELUN über dich speichert: dein Profil, deine Chats, Fotos und Einstellungen, als ZIP-Datei.')}
      </p>
      ${meldungZeigen(meldung)} ${ausgabe(c)}
      <form method="post" action="/konto/abmelden"><button>${t('konto.logout', 'Abmelden')}</button></form>`,
  )

function ausgabe(c: Ruf) {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const knopf = t('ui.export', 'Export herunterladen')
  if (!verschlossenes(zustand, ich)) return html`<p><a href="/konto/daten.zip">${knopf}</a></p>`
  const warum = html`<p>
    ${t('web.daten_code', 'Auch was du gesperrt oder in «Privat» gelegt hast, ist dabei. Darum schicken wir dir zuerst einen Code.')}
  </p>`
  if (!codeUnterwegs(zustand, beweis(ich)))
    return html`${warum}
      <form method="post" action="/konto"><button>${knopf}</button></form>`
  // With the file the page stays as it is: what was wrong before would still stand there.
  return html`${warum}
    <form method="post" action="/konto/daten.zip">
      <label>
        ${t('tel.code_platz', '6-stelliger Code')}
        <input name="code" inputmode="numeric" autocomplete="one-time-code" maxlength="6" required />
      </label>
      <button>${knopf}</button>
    </form>
    <form method="post" action="/konto"><button>${t('app.code_nochmals', 'Code nochmals senden')}</button></form>
    <script nonce="${c.get('secureHeadersNonce')}">
      addEventListener('submit', () => document.querySelector('.fehler')?.remove())
    </script>`
}
