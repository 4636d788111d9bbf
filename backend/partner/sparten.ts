import type { Betriebskategorie, Hauptsparte } from '../../src/texts/kennungen/betriebe'

/** How businesses are sorted, and drawn on maps. */
export const SPARTEN: Record<
  Hauptsparte,
  [emoji: string, farbe: string, ...kategorien: Betriebskategorie[]]
> = {
  gastro: ['🍽️', '#c2410c', 'restaurant', 'bar_cafe'],
  sport: ['🏃', '#15803d', 'sport'],
  erlebnis: ['🎢', '#b4237a', 'aktivitaet', 'ausflug'],
  kultur: ['🎭', '#7c3aed', 'kultur'],
  wellness: ['💆', '#0f766e', 'wellness'],
  unterkunft: ['🛏️', '#1d4ed8', 'unterkunft', 'camping'],
  laden: ['🛍️', '#a16207', 'laden'],
  dienstleistung: ['🔧', '#475569', 'dienstleistung', 'andere'],
  tiere: [
    '🐾',
    '#92400e',
    'hundeschule',
    'tierarzt',
    'tierpension',
    'tierpflege',
    'reitstall',
    'tierbedarf',
    'tierpark',
    'tierheim',
  ],
}
