import { html } from 'hono/html'
import { t } from '../texte'
import { modul } from '../umgebung'
import { webseite } from '../website/webseite'

/** Pages of the website that the app links to. Here they only say so. */
const SEITEN = {
  agb: () => t('web.agb', 'Allgemeine Geschäftsbedingungen'),
  datenschutz: () => t('app.ds', 'Datenschutz'),
  app: () => t('web.app', 'App laden'),
  meeting: () => 'Meeting',
  'women-first': () => 'Women first',
}

export const website = modul()

for (const [weg, titel] of Object.entries(SEITEN)) {
  website.get(`/${weg}`, (c) =>
    c.html(
      webseite(
        titel(),
        html`<p>${t('web.woanders', 'Der Text steht auf der Website von VELUN. In der Entwicklung gibt es ihn nicht.')}</p>`,
      ),
    ),
  )
}
