import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'

/** Takes away what a member was told of somebody: under the bell, and where it still waits or may be shown again. */
export function personVergessen({ push, mitteilungen }: Zustand, an: string, wer: string): void {
  for (const tabelle of [push.glocke, mitteilungen]) {
    for (const [id, eine] of Object.entries(nurLesen(tabelle))) {
      if (eine.an === an && eine.wer === wer) delete tabelle[id]
    }
  }
}
