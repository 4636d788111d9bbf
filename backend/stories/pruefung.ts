import { html } from 'hono/html'
import { finden } from '../finden'
import { nurLesen } from '../lager/beobachten'
import { bytesLoeschen } from '../media/chatmedien/chatmedien'
import { teilAntwort } from '../media/chatmedien/teilAntwort'
import { mitteilen } from '../mitteilungen/mitteilen'
import { demoStories } from '../saat/stories/stories'
import type { Teil } from '../Teil'
import { t } from '../texte'
import { modul } from '../umgebung'

const routen = modul()

routen.get('/stories/:id', (c) => {
  const { dateien } = finden(c.get('zustand').stories.stories, c.req.param('id'))
  return teilAntwort(c, dateien.still ?? dateien.ganz, { 'Content-Type': 'image/jpeg' })
})

routen.post('/stories/:id/:stand', (c) => {
  const zustand = c.get('zustand')
  const story = finden(zustand.stories.stories, c.req.param('id'))
  const gut = c.req.param('stand') === 'approved'
  story.stand = gut ? 'approved' : 'rejected'
  if (!gut) bytesLoeschen(c, story)
  mitteilen(zustand, story.von, { art: 'story.geprueft', ziel: '/story/ich' }, () =>
    gut
      ? t('push.story_da', 'Deine Story ist jetzt zu sehen.')
      : t('ui.st_abgelehnt', 'Diese Story kann so nicht erscheinen.'),
  )
  return c.redirect('/dev')
})

/** They are over after a day. */
routen.post('/demostories', (c) => {
  demoStories(c.get('zustand'))
  return c.redirect('/dev')
})

/** Stands in for the people who look at stories that the review has held. */
export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => {
    const { stories, mitglieder } = c.get('zustand')
    const offene = Object.entries(nurLesen(stories.stories)).filter(([, { stand }]) => !stand)
    return html`<h2>Storys</h2>
        <form method="post" action="/dev/demostories"><button>Demo-Storys von heute</button></form>
        ${offene.map(
          ([id, { von }]) => html`<form method="post">
            <img src="/dev/stories/${id}" alt="" width="90" /> ${mitglieder[von]?.konto.display_name}
            <button formaction="/dev/stories/${id}/approved">Zeigen</button>
            <button formaction="/dev/stories/${id}/rejected">Ablehnen</button>
          </form>`,
        )}`
  },
}
