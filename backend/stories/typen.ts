import type { Auflage, Publikum, Statusmodus, Story } from '../../src/stories/typen'

/** Whom a member keeps their stories from. */
export interface Ausschluss {
  modus: Statusmodus
  ausser: Record<string, true>
  nur: Record<string, true>
  /** Kept out whatever the mode: by an account that has become one with this. */
  draussen?: Record<string, true>
}

/** A story as it is kept; all times are milliseconds. */
export interface GespeicherteStory
  extends Required<Pick<Story, 'art' | 'width' | 'height'>>,
    Pick<Story, 'dauer'> {
  von: string
  at: number
  overlay: Auflage
  fuer: Publikum
  /** What its author's app named it: a second try finds the first. */
  versand?: string
  /** It shows its author's name also in rooms where they are anonymous. */
  mitNamen?: boolean
  /** What was posted together bears the same name, and stands in this order. */
  serie?: string
  folge?: number
  album?: boolean
  /** When it last left the album or the private area: the archive keeps it as long as one that has just run out. */
  archivAb?: number
  /** It lies in the private area: what stood over it is in here, encrypted as its files are. */
  geheim?: string
  /** The story of the archive that its author shares again with it. */
  wieder?: string
  /** What the review has decided; without it people still look at the story. */
  stand?: 'approved' | 'rejected'
  /** Its film is still being written anew: nobody else sees the story before. */
  film?: string
  /** Its stored files; `fertig` is the picture with all that lies over it, or a film's still with it. */
  dateien: { ganz?: string; still?: string; unscharf?: string; fertig?: string }
  /** Who has seen it; `zeigen` when both let each other know, `anonym` when they came from where they have no name. */
  gesehen: Record<string, { at: number; zeigen: boolean; anonym?: true }>
  reaktionen: Record<string, string>
  /** Who has voted for which answer, by its place. */
  stimmen: Record<string, number>
}
