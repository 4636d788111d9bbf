import { csrf } from 'hono/csrf'
import { html } from 'hono/html'
import { beenden } from '../../auth/sitzungen'
import { webMitglied, webSitzung } from '../../auth/webanmeldung'
import { bremsen } from '../../bremsen'
import { inSprache, t } from '../../texte'
import { modul } from '../../umgebung'
import { webseite } from '../../website/webseite'
import { meineDaten } from './meineDaten'
import { zippen } from './zippen'

export const kontoseite = modul()

kontoseite.get('/konto', (c) => {
  const ich = webMitglied(c)
  if (!ich) return c.redirect('/login')
  return inSprache(ich.konto.language, () =>
    c.html(
      webseite(
        t('konto.titel', 'Mein Konto'),
        html`<p>${ich.konto.display_name}</p>
          <h2>${t('konto.daten', 'Meine Daten')}</h2>
          <p>
            ${t('web.daten_text', 'Alles, was VELUN über dich speichert: dein Profil, deine Chats, Fotos und Einstellungen, als ZIP-Datei.')}
          </p>
          <p><a href="/konto/daten.zip">${t('ui.export', 'Export herunterladen')}</a></p>
          <form method="post" action="/konto/abmelden"><button>${t('konto.logout', 'Abmelden')}</button></form>`,
      ),
    ),
  )
})

kontoseite.get('/konto/daten.zip', (c) => {
  const ich = webMitglied(c)
  if (!ich) return c.redirect('/login')
  bremsen(c, `export:${ich.id}`, 10)
  return c.body(zippen(meineDaten(c.get('lager'), ich.id)), 200, {
    'Content-Type': 'application/zip',
    'Content-Disposition': 'attachment; filename="velun-daten.zip"',
    'Cache-Control': 'no-store',
  })
})

kontoseite.post('/konto/abmelden', csrf(), (c) => {
  beenden(c.get('zustand'), webSitzung(c))
  return c.redirect('/login')
})
