import type { Punkt } from '../../../src/map/typen'

/** A short video as it is kept; all times are milliseconds. */
export interface GespeichertesVideo {
  von: string
  at: number
  text: string
  /** The open topic that it was posted to. */
  raum?: string
  /** Where its author was to be found then, no nearer than a town. */
  wo?: Punkt
  oeffentlich: boolean
  /** What its author's app named it: a second try finds the first. */
  versand?: string
  /** What the review has decided; without it people still look at the video. */
  stand?: 'approved' | 'rejected'
  /** The film is still being written anew: nobody else gets it before. */
  film?: string
  /** Its film turned out to be none that anybody can play. */
  unlesbar?: true
  dauer?: number
  /** Its stored files. */
  dateien: { ganz?: string; still?: string }
  /** Who likes it, and since when. */
  herzen: Record<string, number>
  /** Who doesn't want to see it again. */
  ausgeblendet: Record<string, true>
  kommentare: Kommentar[]
}

export interface Kommentar {
  id: string
  von: string
  at: number
  text: string
}
