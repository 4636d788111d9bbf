import type { Erlebnis } from '@/experiences/typen'
import { alsDatum, tag } from '@/shell/schreibweise/zeit'

export type Ortsfilter = 'heute' | 'events' | 'erlebnisse' | 'partner_events' | 'gemerkt'

const PASST: Record<Ortsfilter, (eines: Erlebnis) => boolean> = {
  heute: ({ start }) => tag(alsDatum(start)) === tag(new Date()),
  events: ({ art }) => art !== 'tour',
  erlebnisse: ({ art, partner_event }) => art === 'tour' || partner_event !== undefined,
  partner_events: ({ partner_event }) => partner_event !== undefined,
  gemerkt: ({ gemerkt }) => gemerkt,
}

/** What the map shows of the experiences: those with a place, and of what is over only what the member keeps. */
export const aufKarteZeigen = (alle: readonly Erlebnis[], filter: Ortsfilter): Erlebnis[] =>
  alle.filter(
    (eines) =>
      !eines.geschuetzt &&
      typeof eines.treffpunkt.lat === 'number' &&
      (filter === 'gemerkt' || !eines.vorbei) &&
      PASST[filter](eines),
  )
