import { html } from 'hono/html'
import { bereinigt } from '../../src/shell/fehler/bereinigt'
import { bremsen } from '../bremsen'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import { eigeneWebsite } from '../website/website'

/** What an app has told of a failure of its own. */
export interface Fehlerbericht {
  wann: number
  nachricht: string
  stack: string
  komponente: string
  pfad: string
  art: string
  fatal: boolean
  geraet: string
}

const HOECHSTENS = 200

/** Keeps installed apps well: the newest version, and reports of what broke. */
export const betreuung = modul()

betreuung.get('/app/version', (c) => {
  const { version } = c.get('zustand').shell.neueste
  return c.json({ version, url: `${eigeneWebsite(c)}/app` })
})

betreuung.post('/app/fehler', async (c) => {
  bremsen(c, 'fehler', 60)
  const b = await koerper<Fehlerbericht & Record<string, string>>(c)
  const { berichte } = c.get('zustand').shell
  // Old apps report too: whatever they let through, nobody's words or keys are kept.
  const text = (wert: unknown, max: number) => (typeof wert === 'string' ? bereinigt(wert, max) : '')
  const nummer = Number(Object.keys(berichte).at(-1) ?? 0) + 1
  berichte[nummer] = {
    wann: jetzt(),
    nachricht: text(b.nachricht, 1000),
    stack: text(b.stack, 6000),
    komponente: text(b.komponente, 3000),
    pfad: text(b.pfad, 300),
    art: text(b.art, 20),
    fatal: b.fatal === true,
    geraet: [b.plattform, b.os_version, b.app_version].map((wert) => text(wert, 30)).join(' '),
  }
  delete berichte[nummer - HOECHSTENS]
  return c.json({ ok: true })
})

export const betreuungSchalten = modul()

betreuungSchalten.post('/version', async (c) => {
  const { version } = await c.req.parseBody()
  if (/^\d+(\.\d+){0,3}$/.test(String(version))) c.get('zustand').shell.neueste.version = String(version)
  return c.redirect('/dev')
})

export function betreuungZeigen(c: Ruf) {
  const { berichte, neueste } = c.get('zustand').shell
  return html`<h2>Apps</h2>
    <form method="post" action="/dev/version">
      Neueste Version: ${neueste.version}
      ${['1.0.0', '1.1.0'].map((eine) => html`<button name="version" value="${eine}">${eine}</button> `)}
    </form>
    <table>
      ${Object.values(berichte)
        .slice(-10)
        .reverse()
        .map(
          ({ wann, art, pfad, nachricht }) =>
            html`<tr><td>${new Date(wann).toLocaleTimeString('de-CH')}</td><td>${art}</td><td>${pfad}</td><td>${nachricht}</td></tr>`,
        )}
    </table>`
}
