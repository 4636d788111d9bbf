import { eintrag } from '../../../src/shell/eintrag'
import { nurLesen } from '../../lager/beobachten'
import { bytesLoeschen } from '../../media/chatmedien/chatmedien'
import { quelleVon } from '../../media/chatmedien/zweitmedium'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { nachrichtIn } from '../chat'
import type { Beleg } from '../typen'

type Was = NonNullable<Beleg['was']>

/** Takes down what a report was right about; the report keeps its own copy. */
export const herunternehmen = (c: Ruf, was: Was): void => NEHMEN[was.art](c, c.get('zustand'), was)

const NEHMEN: Record<Was['art'], (c: Ruf, zustand: Zustand, was: Was) => void> = {
  kurzvideo(c, zustand, { id }) {
    const video = eintrag(zustand.kurzvideos.videos, id)
    if (!video || video.stand === 'rejected') return
    video.stand = 'rejected'
    bytesLoeschen(c, video)
    mitteilen(zustand, video.von, { art: 'kurzvideo.geprueft', ziel: '/videos' }, () =>
      t('push.video_weg', 'Dein Video kann so nicht erscheinen.'),
    )
  },
  story(c, { stories }, { id }) {
    const story = eintrag(stories.stories, id)
    if (!story || story.stand === 'rejected') return
    story.stand = 'rejected'
    bytesLoeschen(c, story)
  },
  /** It waits again for the people who look at the album's photos. */
  albumfoto: (_, { album }, { id }) => void delete album.fotos[id]?.stand,
  /** Also wherever else it was sent, though the one that was reported may be deleted by now. */
  medium(_, { media, chats }, { id, quelle }) {
    for (const [eines, gelesen] of Object.entries(nurLesen(media.medien))) {
      const medium =
        eines === id || (quelle && quelleVon(gelesen) === quelle) ? media.medien[eines] : undefined
      if (!medium) continue
      medium.befund.grund = 'regeln'
      const chat = eintrag(chats.chats, medium.chat)
      const nachricht = chat && nachrichtIn(chat, medium.nachricht)
      if (!nachricht?.medium) continue
      nachricht.medium.geprueftAm = jetzt()
      nachricht.geaendert = jetzt()
    }
  },
}
