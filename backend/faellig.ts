import { type Lager, teile } from './lager/lager'
import { inSprache } from './texte'
import { jetzt } from './uhr'

/** So long at most something waits that has fallen due while nothing else has changed. */
const WARTEN_MS = 500

/** What the last look at each back end went by. */
const geschaut = new WeakMap<Lager, { stand: number; wann: number }>()

/**
 * Does what the clock has made due, not in the language of whoever calls just then. What fails waits for the next time
 * and holds up nothing else. Most calls only read: right after another there is nothing new to find.
 */
export function faelligesTun(lager: Lager): void {
  const { zustand, dateien } = lager
  const zuletzt = geschaut.get(lager)
  const nun = { stand: lager.stand(), wann: jetzt() }
  // The clock may have been moved back too.
  if (zuletzt?.stand === nun.stand && Math.abs(nun.wann - zuletzt.wann) < WARTEN_MS) return
  // With the number from before: what one subsystem does now may concern another.
  geschaut.set(lager, nun)
  for (const [name, { faellig }] of teile) {
    try {
      inSprache('de', () => faellig?.(zustand, dateien))
    } catch (fehler) {
      console.error(name, fehler)
    }
  }
}
