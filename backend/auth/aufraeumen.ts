import { fristen } from '../lager/fristen'

const abgelaufene = fristen<{ bis?: number }>(({ bis }) => bis)

/** Drops what has run out. */
export function aufraeumen(tabelle: Record<string, { bis?: number }>): void {
  for (const [schluessel] of abgelaufene(tabelle)) delete tabelle[schluessel]
}
