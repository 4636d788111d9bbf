import { abfragen } from '@/shell/daten/abfragen'
import { statusZahlSetzen } from '@/shell/leiste/chatsZahl'
import type { RingEintrag, StatusUebersicht } from '../typen'

export const AKTUELLES = '/me/aktuelles'
export const RING = '/stories/ring'

const mit =
  (wer: string, ungesehen: number) =>
  <Einer extends RingEintrag>(einer: Einer): Einer =>
    einer.user_id === wer && !einer.stumm ? { ...einer, ungesehen } : einer

/** The feed once only so many of somebody's stories are new. */
export function mitGesehenen(d: StatusUebersicht, wer: string, ungesehen: number): StatusUebersicht {
  const neu = d.neu.map(mit(wer, ungesehen))
  return {
    ...d,
    neu: neu.filter((einer) => einer.ungesehen > 0),
    angesehen: [...neu.filter((einer) => !einer.ungesehen), ...d.angesehen],
    freunde: d.freunde?.map(mit(wer, ungesehen)),
  }
}

/**
 * Cards and rings hear at once of what the viewer has shown, without a load, and so does the tab's badge: it counts the
 * people of the feed. Answers whether that was there to count them.
 */
export function gesehenMelden(token: string, wer: string, ungesehen: number): boolean {
  abfragen.setQueryData<RingEintrag[]>([token, RING], (ring) => ring?.map(mit(wer, ungesehen)))
  const feed = abfragen.setQueryData<StatusUebersicht>(
    [token, AKTUELLES],
    (d) => d && mitGesehenen(d, wer, ungesehen),
  )
  if (feed) void statusZahlSetzen(feed.neu.length)
  return feed !== undefined
}
