import { csrf } from 'hono/csrf'
import { html } from 'hono/html'
import { begrenzen } from '../hochgeladen/begrenzen'
import { teile } from '../lager/lager'
import { t } from '../texte'
import { modul } from '../umgebung'

/** The page for whoever builds or tries the app, made of the subsystems' pieces. */
export const dev = modul()

dev.use(csrf(), (c, next) => begrenzen(c, 1, t('abw.zu_viel', 'Das ist zu viel auf einmal.')).then(next))

for (const [, { entwicklung }] of teile) if (entwicklung?.routen) dev.route('/', entwicklung.routen)

/** Their list is long, and the codes are what one looks for. */
const [mitglieder, ...weitere] = teile

dev.get('/', (c) =>
  c.html(html`<!doctype html>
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
      ${[...weitere, mitglieder].map((teil) => teil?.[1].entwicklung?.zeigen?.(c) || '')}
    </html>`),
)
