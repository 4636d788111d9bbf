import type { StoryGeteilt } from '../../src/stories/typen'
import { bremsen } from '../bremsen'
import { neueId } from '../kennung'
import type { Angenommen } from '../media/chatmedien/annehmen'
import { bytesLoeschen } from '../media/chatmedien/chatmedien'
import { jetzt } from '../uhr'
import type { Ruf } from '../umgebung'
import { standVon, verstoss } from './storyFuer'
import type { GespeicherteStory } from './typen'

/** Three series of the longest. */
const JE_ZEHN_MINUTEN = 90

export const storyBremsen = (c: Ruf) => bremsen(c, 'story', JE_ZEHN_MINUTEN)

type Neue = Pick<GespeicherteStory, 'fuer' | 'overlay' | 'mitNamen' | 'serie' | 'folge'>

/** What a story shows, once its bytes are stored. */
type Inhalt = Pick<Angenommen['medium'], 'width' | 'height' | 'dauer' | 'befund' | 'film' | 'dateien'> &
  Pick<GespeicherteStory, 'art'>

/** Keeps a story, and says what the review thinks of it. A second try gets the first one's answer. */
export function storyAnlegen(
  c: Ruf,
  inhalt: Inhalt,
  versand: string | undefined,
  neue: () => Neue,
): StoryGeteilt {
  const { stories, geloeschte } = c.get('zustand').stories
  const { art, width, height, dauer, befund, film, dateien } = inhalt
  const von = c.get('ich').id
  const schon = Object.entries(stories).find(
    ([, eine]) => versand && eine.von === von && eine.versand === versand,
  )
  if (schon) {
    bytesLoeschen(c, { dateien })
    return geteilt(...schon)
  }
  if (Object.values(geloeschte).some((eine) => eine.von === von && eine.versand === versand)) {
    bytesLoeschen(c, { dateien })
    return { id: '', status: 'approved' }
  }
  const id = neueId()
  const story: GespeicherteStory = {
    ...neue(),
    ...(versand && { versand }),
    ...{ von, at: jetzt(), art, width, height, dateien },
    ...(dauer && { dauer }),
    ...(film && { film }),
    // What may show naked skin people look at first.
    ...(!befund.nackt && { stand: befund.grund ? 'rejected' : 'approved' }),
    ...{ gesehen: {}, reaktionen: {}, stimmen: {} },
  }
  if (befund.grund) bytesLoeschen(c, story)
  stories[id] = story
  return geteilt(id, story)
}

const geteilt = (id: string, story: Pick<GespeicherteStory, 'stand' | 'film'>): StoryGeteilt => ({
  id,
  status: standVon(story),
  ...(story.stand === 'rejected' && { reason: verstoss() }),
})
