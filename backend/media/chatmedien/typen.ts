import type { Overlay } from '../../../src/media/overlay/typen'
import type { Medium } from '../../../src/media/typen'

/** A photo, a video or a voice message in a chat, as it is kept. */
export interface GespeichertesMedium {
  id: string
  von: string
  /** The message in which it lies. */
  chat: string
  nachricht: number
  at: number
  art: Medium['art']
  width: number
  height: number
  dauer?: number
  live?: boolean
  /** Opens once for each who gets it. */
  einmal?: boolean
  /** What opens once may be a snap: it shows for so many seconds, 0 until it is closed, and its sender can take it back. */
  snap?: { sekunden: number; zurueck?: boolean }
  /** The film that it shows is still being written anew: nobody else gets it before. */
  film?: string
  album?: string
  overlay?: Overlay
  /** What was written to a picture that opens once: it shows no longer than that. */
  worte?: string
  befund: Befund
  /** Passed on, or sent to several: what it shares with all of them. */
  quelle?: string
  /** Its stored files; `fertig` is the picture with all that lies over it, or a film's still with it. They go before the record does. */
  dateien: { ganz?: string; still?: string; unscharf?: string; fertig?: string }
  /** From when on what opens once is closed for whom, and who has revealed what was blurred, and when. */
  gesehen: Record<string, number>
  aufgedeckt: Record<string, number>
  /** Until when who may look at a snap once more. */
  nochmals?: Record<string, number>
  /** Who has reported a snap, and when. */
  gemeldet?: Record<string, number>
  screenshot?: boolean
  /** Who has asked for it in writing, and when. */
  abgeschrieben?: Record<string, number>
}

/** What the review will have found when it is over. */
export interface Befund {
  /** Why nobody gets to see it. */
  grund?: string
  nackt?: boolean
}
