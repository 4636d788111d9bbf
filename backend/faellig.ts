import { type Lager, teile } from './lager/lager'

/** Does what the clock has made due. What fails waits for the next time and holds up nothing else. */
export function faelligesTun({ zustand, dateien }: Lager): void {
  for (const [name, { faellig }] of teile) {
    try {
      faellig?.(zustand, dateien)
    } catch (fehler) {
      console.error(name, fehler)
    }
  }
}
