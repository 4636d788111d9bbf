import { teile } from './lager'
import type { Zustand } from './zustand'

/** Does what the clock has made due. What fails waits for the next time and holds up nothing else. */
export function faelligesTun(zustand: Zustand): void {
  for (const [name, { faellig }] of teile) {
    try {
      faellig?.(zustand)
    } catch (fehler) {
      console.error(name, fehler)
    }
  }
}
