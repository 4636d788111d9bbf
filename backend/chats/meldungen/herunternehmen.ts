import { eintrag } from '../../../src/shell/eintrag'
import { bytesLoeschen } from '../../media/chatmedien/chatmedien'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { nachrichtIn } from '../chat'
import type { Beleg } from '../typen'

type Was = NonNullable<Beleg['was']>

/** Takes down what a report was right about; the report keeps its own copy. */
export const herunternehmen = (c: Ruf, { art, id }: Was): void => NEHMEN[art](c, c.get('zustand'), id)

const NEHMEN: Record<Was['art'], (c: Ruf, zustand: Zustand, id: string) => void> = {
  kurzvideo(c, zustand, id) {
    const video = eintrag(zustand.kurzvideos.videos, id)
    if (!video || video.stand === 'rejected') return
    video.stand = 'rejected'
    bytesLoeschen(c, video)
    mitteilen(zustand, video.von, { art: 'kurzvideo.geprueft', ziel: '/videos' }, () =>
      t('push.video_weg', 'Dein Video kann so nicht erscheinen.'),
    )
  },
  story(c, { stories }, id) {
    const story = eintrag(stories.stories, id)
    if (!story || story.stand === 'rejected') return
    story.stand = 'rejected'
    bytesLoeschen(c, story)
  },
  /** It waits again for the people who look at the album's photos. */
  albumfoto: (_, { album }, id) => void delete album.fotos[id]?.stand,
  medium(_, { media, chats }, id) {
    const medium = eintrag(media.medien, id)
    if (!medium) return
    medium.befund.grund = 'regeln'
    const chat = eintrag(chats.chats, medium.chat)
    const nachricht = chat && nachrichtIn(chat, medium.nachricht)
    if (!nachricht?.medium) return
    nachricht.medium.geprueftAm = jetzt()
    nachricht.geaendert = jetzt()
  },
}
