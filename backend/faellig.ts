import { type Lager, teile } from './lager/lager'
import { inSprache } from './texte'

/**
 * Does what the clock has made due, not in the language of whoever calls just then. What fails waits for the next time
 * and holds up nothing else.
 */
export function faelligesTun({ zustand, dateien }: Lager): void {
  for (const [name, { faellig }] of teile) {
    try {
      inSprache('de', () => faellig?.(zustand, dateien))
    } catch (fehler) {
      console.error(name, fehler)
    }
  }
}
