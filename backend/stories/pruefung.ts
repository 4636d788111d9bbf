import { html } from 'hono/html'
import { bildpruefung } from '../media/bildpruefung'
import { mitteilen } from '../mitteilungen/mitteilen'
import { demoStories } from '../saat/stories/stories'
import type { Teil } from '../Teil'
import { t } from '../texte'

const { routen, zeigen } = bildpruefung({
  weg: 'stories',
  titel: 'Storys in Prüfung',
  alle: ({ stories }) => stories.stories,
  entscheiden(zustand, _, story, gut) {
    story.stand = gut ? 'approved' : 'rejected'
    mitteilen(zustand, story.von, { art: 'story.geprueft', ziel: '/beitraege' }, () =>
      gut
        ? t('push.story_da', 'Deine Story ist jetzt zu sehen.')
        : t('ui.st_abgelehnt', 'Diese Story kann so nicht erscheinen.'),
    )
  },
})

/** They are over after a day. */
routen.post('/demostories', (c) => {
  demoStories(c.get('zustand'))
  return c.redirect('/dev')
})

export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => html`<h2>Storys</h2>
    <form method="post" action="/dev/demostories"><button>Demo-Storys von heute</button></form>
    ${zeigen(c)}`,
}
