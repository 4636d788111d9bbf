import { csrf } from 'hono/csrf'
import { html } from 'hono/html'
import type { CodeArt } from '../../src/promoter/typen'
import { codeVon } from '../promoter/codes'
import { DEMO } from '../saat/demo'
import { demoNummer } from '../saat/mitglieder'
import { modul } from '../umgebung'
import { fotopruefung, fotopruefungTeil } from './fotopruefung'
import { funktionen } from './funktionen'
import { zugang, zugangTeil } from './zugang'

/** The page for whoever builds or tries the app: what was sent, and who is signed in. */
export const dev = modul()

dev.use(csrf())

dev.route('/zugang', zugang)
dev.route('/fotos', fotopruefung)
dev.route('/funktionen', funktionen)

dev.get('/ausgang', (c) => {
  const an = c.req.query('an')?.replaceAll(' ', '+') // A plus sign in a query reads as a blank.
  return c.json(c.get('zustand').auth.ausgang.filter((sendung) => !an || sendung.an === an))
})

dev.get('/mitglieder', (c) =>
  c.json(DEMO.map(({ name, besonders }, i) => ({ nummer: demoNummer(i), name, besonders }))),
)

dev.post('/abmelden/:id', (c) => {
  const { sitzungen } = c.get('zustand').auth
  for (const [hash, { mitglied }] of Object.entries(sitzungen)) {
    if (mitglied === c.req.param('id')) delete sitzungen[hash]
  }
  return c.redirect('/dev')
})

dev.get('/', (c) => {
  const { auth, anmeldung } = c.get('zustand')
  const { hostname, port } = new URL(c.req.url)
  /** Invites into the app, which listens one port below. */
  const link = (art: CodeArt, id: string) => {
    const code = codeVon(c.get('zustand'), art, id)
    return code && html`<a href="http://${hostname}:${Number(port) - 1}/${art}/${code}">${art}/${code}</a> `
  }
  const geraete = (id: string) =>
    Object.values(auth.sitzungen).filter(({ mitglied }) => mitglied === id).length
  return c.html(html`<!doctype html>
    <html lang="de">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <meta http-equiv="refresh" content="4" />
      <title>VELUN Entwicklung</title>
      <style>
        html { color-scheme: light dark }
        body { font: 16px/1.5 system-ui; max-width: 60rem; margin: 2rem auto; padding: 0 1rem }
        td, th { text-align: left; padding: 0.3rem 1rem 0.3rem 0; vertical-align: top }
        form { display: inline }
        .code { font: 700 1.3rem ui-monospace, monospace }
      </style>
      <h1>VELUN Entwicklung</h1>
      ${zugangTeil(anmeldung)}
      <h2>Gesendet</h2>
      <table>
        ${auth.ausgang
          .slice(0, 30)
          .map(
            ({ an, kanal, text, code, wann }) =>
              html`<tr><td class="code">${code}</td><td>${an}</td><td>${kanal}</td><td>${new Date(wann).toLocaleTimeString('de-CH')}</td><td>${text}</td></tr>`,
          )}
      </table>
      ${fotopruefungTeil(c.get('zustand'))}
      <h2>Demo-Mitglieder</h2>
      <p><a href="/dev/funktionen">Funktionen ein- und ausschalten</a></p>
      <table>
        ${DEMO.map(
          ({ id, name, besonders }, i) =>
            html`<tr><td>${name}</td><td>${demoNummer(i)}</td><td>${besonders}</td><td>${link('f', id)}${link('p', id)}</td><td><form method="post" action="/dev/abmelden/${id}"><button>Überall abmelden (${geraete(id)})</button></form></td></tr>`,
        )}
      </table>
    </html>`)
})
