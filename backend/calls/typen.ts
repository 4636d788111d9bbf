import type { Anrufsignal, Anrufstatus } from '../../src/calls/typen'

export interface Anruf {
  id: string
  von: string
  an: string
  video: boolean
  status: Anrufstatus
  /** When it began to ring, was accepted and ended, in milliseconds. */
  beginn: number
  angenommen?: number
  ende?: number
}

/** What the two sides of a running call have for each other. */
export interface Kasten {
  signale: (Anrufsignal & { von: string })[]
  /** When each side last looked. */
  gefragt: Record<string, number>
}

/** How good a call was, as one side's device has measured it. */
export interface Bericht {
  anruf: string
  von: string
  wann: number
  werte: Record<string, string | number | boolean>
}
