import type { Leistung } from './typen'

type MitPreis = Leistung & { preis_rappen: number }

export const hatPreis = (leistung: Leistung): leistung is MitPreis =>
  leistung.preis === 'fest' && typeof leistung.preis_rappen === 'number'

/** The offer with the lowest fixed price, the first among equals. */
export const guenstigste = (leistungen: readonly Leistung[]): MitPreis | undefined =>
  leistungen.filter(hatPreis).sort((a, b) => a.preis_rappen - b.preis_rappen)[0]
