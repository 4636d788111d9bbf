import { alsDatum } from '@/shell/schreibweise/zeit'
import type { GanzeStory } from '../ganz'
import type { Story } from '../typen'

/** Somebody whose stories play; "ich" for the member's own. */
export interface Mensch {
  user_id: string
  /** What they are called where the way here began, until their stories are there. */
  name?: string
  /** The member wants to hear nothing of them. */
  stumm?: boolean
}

/** Whose stories an address names, in their order, and with whom to begin. */
export function leuteAus(reihe = '', user = '', name = ''): { leute: Mensch[]; ab: number } {
  const leute = gelesen(reihe)
    .filter((wer): wer is Mensch => typeof (wer as Mensch | null)?.user_id === 'string')
    .map(({ user_id, name, stumm }) => ({ user_id, name: String(name ?? ''), stumm: stumm === true }))
  if (!leute.length) return { leute: [{ user_id: user, name }], ab: 0 }
  const ab = leute.findIndex(({ user_id }) => user_id === user)
  return { leute, ab: Math.max(0, ab) }
}

function gelesen(reihe: string): unknown[] {
  try {
    const liste = JSON.parse(reihe)
    return Array.isArray(liste) ? liste : []
  } catch {
    return []
  }
}

export const laeuftNoch = ({ expires_at }: Pick<Story, 'expires_at'>, nun = Date.now()): boolean =>
  !expires_at || (alsDatum(expires_at)?.getTime() ?? 0) > nun

/** The member's own stories that still run, in the order in which they were posted. */
export const eigeneLaufende = <Eine extends Story>(stories: readonly Eine[], nun = Date.now()): Eine[] =>
  stories.filter((eine) => laeuftNoch(eine, nun)).reverse()

/** Where somebody's stories begin: at the first that is new. */
export const anfangIn = (stories: readonly Story[]): number =>
  Math.max(
    0,
    stories.findIndex(({ gesehen }) => gesehen === false),
  )

export const veroeffentlicht = ({ status }: Story): boolean => !status || status === 'approved'

/** It plays as a film; one that can't shows its first picture. */
export const istFilm = (story: GanzeStory): boolean =>
  story.art === 'video' && !story.overlay.textstatus && veroeffentlicht(story)

const STORY_FOTO_MS = 5000

/** So long a story shows; `standbild` when its film can't play. */
export function spielzeit(story: GanzeStory, standbild = false): number {
  const { dauer = 0, overlay } = story
  if (!veroeffentlicht(story)) return STORY_FOTO_MS
  if (overlay.textstatus) return Math.min(12_000, STORY_FOTO_MS + 40 * overlay.textstatus.text.length)
  return istFilm(story) && !standbild && dauer > 0 ? Math.min(60_000, 1000 * dauer) : STORY_FOTO_MS
}

interface Stelle {
  person: number
  story: number
  /** How many people there are, and stories of this one. */
  leute: number
  stories: number
}

/** Where a step leads: to a story, a person, out of the viewer, or to this story's beginning. */
export type Ziel = { story: number } | { person: number } | 'zu' | 'anfang'

export function schritt(d: 1 | -1, { person, story, leute, stories }: Stelle): Ziel {
  const nach = story + d
  if (nach >= 0 && nach < stories) return { story: nach }
  return personenschritt(d, { person, leute }) ?? 'anfang'
}

/** The same past all stories of a person; undefined before the first. */
export function personenschritt(
  d: 1 | -1,
  { person, leute }: Pick<Stelle, 'person' | 'leute'>,
): { person: number } | 'zu' | undefined {
  const nach = person + d
  if (nach >= leute) return 'zu'
  return nach < 0 ? undefined : { person: nach }
}
