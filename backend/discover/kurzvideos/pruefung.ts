import { html } from 'hono/html'
import { finden } from '../../finden'
import { nurLesen } from '../../lager/beobachten'
import { bytesLoeschen } from '../../media/chatmedien/chatmedien'
import { teilAntwort } from '../../media/chatmedien/teilAntwort'
import { mitteilen } from '../../mitteilungen/mitteilen'
import type { Teil } from '../../Teil'
import { t } from '../../texte'
import { modul } from '../../umgebung'

const routen = modul()

routen.get('/kurzvideos/:id', (c) => {
  const { dateien } = finden(c.get('zustand').kurzvideos.videos, c.req.param('id'))
  return teilAntwort(c, dateien.still, { 'Content-Type': 'image/jpeg' })
})

routen.post('/kurzvideos/:id/:stand', (c) => {
  const zustand = c.get('zustand')
  const video = finden(zustand.kurzvideos.videos, c.req.param('id'))
  const gut = c.req.param('stand') === 'approved'
  video.stand = gut ? 'approved' : 'rejected'
  if (!gut) bytesLoeschen(c, video)
  mitteilen(zustand, video.von, { art: 'kurzvideo.geprueft', ziel: '/videos' }, () =>
    gut
      ? t('push.video_da', 'Dein Video ist geprüft.')
      : t('push.video_weg', 'Dein Video kann so nicht erscheinen.'),
  )
  return c.redirect('/dev')
})

/** Stands in for the people who look at videos that the review has held. */
export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => {
    const { kurzvideos, mitglieder } = c.get('zustand')
    const offene = Object.entries(nurLesen(kurzvideos.videos)).filter(([, { stand }]) => !stand)
    return (
      offene.length > 0 &&
      html`<h2>Kurzvideos</h2>
        ${offene.map(
          ([id, { von }]) => html`<form method="post">
            <img src="/dev/kurzvideos/${id}" alt="" width="90" /> ${mitglieder[von]?.konto.display_name}
            <button formaction="/dev/kurzvideos/${id}/approved">Zeigen</button>
            <button formaction="/dev/kurzvideos/${id}/rejected">Ablehnen</button>
          </form>`,
        )}`
    )
  },
}
