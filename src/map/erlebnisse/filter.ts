import type { Erlebnis } from '@/experiences/typen'
import { alsDatum, tag } from '@/shell/schreibweise/zeit'

export type Ortsfilter = 'heute' | 'events' | 'erlebnisse' | 'partner_events' | 'raeume' | 'gemerkt'

const PASST: Record<Exclude<Ortsfilter, 'gemerkt'>, (eines: Erlebnis) => boolean> = {
  heute: ({ start }) => tag(alsDatum(start)) === tag(new Date()),
  events: ({ art, kunden_raum }) => art !== 'tour' && !kunden_raum,
  erlebnisse: ({ art, partner_event }) => art === 'tour' || partner_event !== undefined,
  partner_events: ({ partner_event }) => partner_event !== undefined,
  raeume: ({ kunden_raum }) => kunden_raum === true,
}

/** What the map shows of the experiences: those with a place, and of what is over only what the member keeps. */
export const aufKarteZeigen = (
  alle: readonly Erlebnis[],
  filter: Ortsfilter,
  gemerkte: readonly string[],
): Erlebnis[] =>
  alle.filter(
    (eines) =>
      !eines.geschuetzt &&
      typeof eines.treffpunkt.lat === 'number' &&
      (filter === 'gemerkt' ? gemerkte.includes(eines.id) : !eines.vorbei && PASST[filter](eines)),
  )

/** The device keeps no more than these. */
const HOECHSTENS = 200

/** With it, or without it where it was among them; the oldest make room. */
export const gemerktePlus = (gemerkte: readonly string[], id: string): string[] =>
  gemerkte.includes(id) ? gemerkte.filter((eines) => eines !== id) : [...gemerkte, id].slice(-HOECHSTENS)
