/** The groups in which topics are listed; a profile names with them what a member wants to do. */
export const RAUMKATEGORIEN = [
  'dating',
  'freunde',
  'reisen',
  'kultur',
  'sport',
  'spiele',
  'zusammen',
  'weitere',
  'business',
  'gesundheit',
  'gesellschaft',
  'tiere',
  'essen_trinken',
  'wellness',
] as const

export type Raumkategorie = (typeof RAUMKATEGORIEN)[number]
