import { PERSONEN_MAX } from '@/shell/grenzen'
import type { Leistung, Slot } from '../typen'

/** For how many a slot can be booked, and the number to begin with. The last places also go to a smaller group. */
export function grenzen({ frei }: Pick<Slot, 'frei'>, leistung?: Leistung) {
  const am_wenigsten = leistung?.personen_min || 1
  const max = Math.max(1, Math.min(PERSONEN_MAX, frei || 1, leistung?.personen_max || PERSONEN_MAX))
  const min = Math.min(max, am_wenigsten)
  return { min, max, anfang: Math.min(max, Math.max(min, am_wenigsten, Math.min(2, frei))) }
}
