import { nurLesen } from '../../lager/beobachten'
import type { Zustand } from '../../zustand'

/** With a room goes what it has planned and voted about. */
export function planungLoeschen({ planen }: Zustand, raum: string): void {
  for (const tabelle of [planen.anlaesse, planen.umfragen])
    for (const [id, { chat }] of Object.entries(nurLesen<Record<string, { chat: string }>>(tabelle)))
      if (chat === raum) delete tabelle[id]
}

/** Nothing tells that somebody once planned or voted here. */
export function planungVergessen({ planen }: Zustand, raum: string, wer: string): void {
  for (const tabelle of [planen.anlaesse, planen.umfragen]) {
    for (const [id, { chat, von }] of Object.entries(
      nurLesen<Record<string, { chat: string; von: string }>>(tabelle),
    )) {
      if (chat !== raum) continue
      if (von === wer) delete tabelle[id]
      else delete tabelle[id]?.stimmen[wer]
    }
  }
}
