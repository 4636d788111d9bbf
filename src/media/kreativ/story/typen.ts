import type { SCHRIFT } from './masse'

/** A text on a story's picture; its place is a fraction of the picture. */
export interface Storytext {
  text: string
  x: number
  y: number
  farbe: string
  groesse: number
}

type Inhalt =
  | { art: 'ort'; name?: string }
  | { art: 'frage'; frage: string }
  | { art: 'raum'; raum?: string }
  | { art: 'komm_mit'; erlebnis_id: string }
  | { art: 'umfrage'; umfrage: Umfrage }

export type Storysticker = Inhalt & { x: number; y: number }

export interface Umfrage {
  frage: string
  /** Two to four answers. */
  optionen: string[]
}

export interface Textstatus {
  text: string
  hintergrund?: string
  schrift?: keyof typeof SCHRIFT
}
