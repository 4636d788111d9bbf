import { nurLesen } from '../lager/beobachten'
import { jetzt } from '../uhr'

/** Drops what has run out. */
export function aufraeumen(tabelle: Record<string, { bis?: number }>): void {
  const nun = jetzt()
  for (const [schluessel, { bis }] of Object.entries(nurLesen(tabelle))) {
    if (bis !== undefined && bis < nun) delete tabelle[schluessel]
  }
}
