import { eintrag } from '../../src/shell/eintrag'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import type { Statusperson, Vorschau } from '../../src/stories/typen'
import { person } from '../friends/person'
import type { NurLesbar } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { sichtbareVon } from './sichtbar'
import type { GespeicherteStory } from './typen'

const stumm = ({ stories }: Zustand, ich: string, wer: string): boolean =>
  eintrag(stories.stumm[ich] ?? {}, wer) === true

/** Of these people those whose stories the member may see: what is new first, and at the end whom they have muted. */
export function leuteMitStories(zustand: Zustand, ich: string, wen: readonly string[]): Statusperson[] {
  return [...new Set(wen)]
    .filter((wer) => wer !== ich)
    .flatMap((wer) => statusperson(zustand, ich, wer) ?? [])
    .sort(
      (a, b) =>
        Number(a.stumm ?? false) - Number(b.stumm ?? false) ||
        Number(b.ungesehen > 0) - Number(a.ungesehen > 0) ||
        b.neueste.localeCompare(a.neueste),
    )
}

function statusperson(zustand: Zustand, ich: string, wer: string): Statusperson | undefined {
  const seine = sichtbareVon(zustand, ich, wer)
  const neueste = neuesteVon(seine)
  if (!neueste) return undefined
  // Whom the member doesn't want to hear of has nothing new for them.
  const still = stumm(zustand, ich, wer)
  return {
    ...person(zustand, wer),
    ungesehen: still ? 0 : seine.filter(([, { gesehen }]) => !(ich in gesehen)).length,
    anzahl: seine.length,
    neueste: serverZeit(neueste[1].at),
    vorschau: vorschau(...neueste),
    ...(still && { stumm: true }),
  }
}

export const neuesteVon = <Eine extends { readonly at: number }>(
  alle: readonly [string, Eine][],
): [string, Eine] | undefined => alle.toSorted(([, a], [, b]) => b.at - a.at)[0]

/** A card has room for no more. */
const WORTE_MAX = 100

export function vorschau(id: string, { overlay }: NurLesbar<GespeicherteStory>): Vorschau {
  const { textstatus } = overlay
  if (!textstatus) return { id }
  const { text, hintergrund } = textstatus
  return { art: 'text', text: [...text].slice(0, WORTE_MAX).join(''), ...(hintergrund && { hintergrund }) }
}
