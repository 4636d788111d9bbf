import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'

/** What was told of a message is written in the same call, a moment later. */
const MOMENT_MS = 1000

/** Notifications no longer quote what was written in a chat up to this time. */
export function worteVergessen({ mitteilungen }: Zustand, chat: string, bis: number): void {
  for (const [nummer, { daten, text, wann }] of Object.entries(nurLesen(mitteilungen))) {
    const hier = daten.match_id === chat || daten.raum === chat
    const eine = hier && text && wann <= bis + MOMENT_MS ? mitteilungen[nummer] : undefined
    if (eine) eine.text = ''
  }
}
