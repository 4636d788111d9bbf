import type { Terminantwort } from '../../../src/rooms/raum/planen/typen'

/** What a room plans, until it stands as an experience; all times are milliseconds. */
export interface Anlass {
  /** The room's chat. */
  chat: string
  von: string
  titel: string
  text: string
  seit: number
  frist: number
  mindestens: number
  plaetze: number
  termine: number[]
  orte: { name: string; betrieb?: string }[]
  /** Who was asked, where it is not everybody in the room. */
  geladen?: Record<string, true>
  stimmen: Record<string, Stimme>
  abgesagt?: true
  /** The places of what was chosen, and the experience it has become. */
  fest?: { termin: number; ort: number; erlebnis: string }
}

/** By the places of dates and of the one place to meet. */
export interface Stimme {
  termine: Record<string, Terminantwort>
  ort?: number
}
