/** How partner businesses are sorted: a few sectors, finer categories. */
export const HAUPTSPARTEN = [
  'gastro',
  'sport',
  'erlebnis',
  'kultur',
  'wellness',
  'unterkunft',
  'laden',
  'dienstleistung',
  'tiere',
] as const

export const BETRIEBSKATEGORIEN = [
  'aktivitaet',
  'andere',
  'ausflug',
  'bar_cafe',
  'kultur',
  'laden',
  'restaurant',
  'sport',
  'unterkunft',
  'wellness',
  'camping',
  'dienstleistung',
  'tierarzt',
  'hundeschule',
  'tierpension',
  'tierpflege',
  'reitstall',
  'tierbedarf',
  'tierpark',
  'tierheim',
] as const

/** What the fixed price of an offer is for. */
export const PREISEINHEITEN = ['person', 'gruppe', 'pauschal', 'stunde'] as const

/** How far a business is on its way to being a partner. */
export const BETRIEBSSTUFEN = [
  'angesprochen',
  'interessiert',
  'angemeldet',
  'in_pruefung',
  'aktiv',
  'abgesagt',
] as const

export type Hauptsparte = (typeof HAUPTSPARTEN)[number]
export type Betriebskategorie = (typeof BETRIEBSKATEGORIEN)[number]
export type Betriebsstufe = (typeof BETRIEBSSTUFEN)[number]
