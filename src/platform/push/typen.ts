/** A notification as the device has it. */
export interface Gemeldet {
  kennung: string
  titel: string
  text: string
  daten: unknown
  /** The kind whose buttons it has. */
  knoepfe?: string
  /** When it came, in milliseconds. */
  wann: number
}

/** What the member did with a notification. */
export interface PushAntwort {
  kennung: string
  /** The button's name; empty for a tap on the notification itself. */
  aktion: string
  /** What was typed into it. */
  text: string
  daten: unknown
}

/** A kind of notification that the member can set apart in a phone's settings. */
export interface Kanal {
  id: string
  name: string
  wichtig: 'normal' | 'hoch' | 'hoechst'
  licht: string
  /** The file's name; null for silence, none for the system's own. */
  ton?: string | null
  /** Milliseconds of rest and buzz in turn; null for none. */
  vibration?: number[] | null
  /** Shows on the lock screen as it is. */
  offen?: boolean
}

export interface PushKnopf {
  aktion: string
  titel: string
  gefahr?: boolean
  eingabe?: { senden: string; hinweis: string }
}

/** "geraet": there is nothing to allow here. */
export type PushErlaubnis = 'an' | 'fragen' | 'aus' | 'geraet'

/**
 * How a notification shows while the app is open: with banner and sound, silently in the list, or not at all. One that
 * is `vorn` stays until it is over; all others make room for the next.
 */
export type Vordergrund = 'vorn' | 'ganz' | 'liste' | 'nicht'
