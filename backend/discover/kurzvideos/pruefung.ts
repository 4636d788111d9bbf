import { bildpruefung } from '../../media/bildpruefung'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'

export const entwicklung = bildpruefung({
  weg: 'kurzvideos',
  titel: 'Kurzvideos',
  alle: ({ kurzvideos }) => kurzvideos.videos,
  entscheiden(zustand, _, video, gut) {
    video.stand = gut ? 'approved' : 'rejected'
    mitteilen(zustand, video.von, { art: 'kurzvideo.geprueft', ziel: '/videos' }, () =>
      gut
        ? t('push.video_da', 'Dein Video ist geprüft.')
        : t('push.video_weg', 'Dein Video kann so nicht erscheinen.'),
    )
  },
})
