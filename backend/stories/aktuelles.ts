import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import type { Statusperson, StatusUebersicht } from '../../src/stories/typen'
import { meineChats, zuZweit } from '../chats/chat'
import { freundeVon } from '../friends/freundschaft'
import { zueinander } from '../friends/zueinander'
import type { Mitglied } from '../mitglied'
import { hauptfoto } from '../profile/hauptfoto'
import { funktionAn } from '../shell/funktionenAn'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { leuteMitStories, neuesteVon, vorschau } from './leute'
import { laufendeVon } from './sichtbar'
import { statusmodus } from './statusprivat'
import { standVon } from './storyFuer'

/** What the people whom a member knows are up to. */
export const aktuelles = modul()

aktuelles.get('/me/aktuelles', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const freunde = vonBekannten(zustand, ich)
  return c.json<StatusUebersicht>({
    stories_an: funktionAn('stories', ich),
    ich: meinStatus(zustand, ich.id),
    neu: freunde.filter(istNeu),
    angesehen: freunde.filter((einer) => !einer.stumm && !istNeu(einer)),
    // Also those whom they know from a room alone: else nobody could be heard of again.
    stumm: leuteMitStories(zustand, ich.id, Object.keys(zustand.stories.stumm[ich.id] ?? {})),
    freunde,
    privat: statusmodus(zustand, ich.id),
  })
})

const istNeu = ({ ungesehen }: Statusperson): boolean => ungesehen > 0

/** From how many people there is something new. */
export const neueStatus = (zustand: Zustand, ich: Mitglied): number =>
  funktionAn('stories', ich) ? vonBekannten(zustand, ich).filter(istNeu).length : 0

/** Friends, and whom the member writes to. */
function vonBekannten(zustand: Zustand, ich: Mitglied): Statusperson[] {
  const ausChats = meineChats(zustand, ich).flatMap((chat) => (zuZweit(chat) ? chat.leute : []))
  const alle = [...freundeVon(zustand, ich.id), ...ausChats]
  return leuteMitStories(
    zustand,
    ich.id,
    alle.filter((wer) => zueinander(zustand, ich.id, wer) === 'verbunden'),
  )
}

function meinStatus(zustand: Zustand, ich: string): StatusUebersicht['ich'] {
  const meine = laufendeVon(zustand, ich)
  const neueste = neuesteVon(meine)
  // A refused one has no picture any more.
  const gezeigt = neuesteVon(meine.filter(([, { stand }]) => stand !== 'rejected'))
  return {
    anzahl: meine.length,
    neueste: neueste ? serverZeit(neueste[1].at) : '',
    wird_geprueft: meine.some(([, eine]) => standVon(eine) === 'review'),
    foto: hauptfoto(zustand, ich),
    ...(gezeigt && { vorschau: vorschau(...gezeigt) }),
  }
}
