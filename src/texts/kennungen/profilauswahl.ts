/** What a profile offers to choose from, list by list. */
export const INTERESSEN = [
  'reisen',
  'sport',
  'wandern',
  'natur',
  'wellness',
  'kochen',
  'restaurants',
  'ausgang',
  'kultur',
  'kino',
  'theater',
  'musik',
  'konzerte',
  'festival',
  'tanzen',
  'gaming',
  'brettspiele',
  'jassen',
  'lesen',
  'sprachen',
  'fotografie',
  'garten',
  'handwerk',
  'velo',
  'laufen',
  'schwimmen',
  'yoga',
  'tiere',
  'familie',
  'freunde',
  'ehrenamt',
  'fahrzeuge',
  'technik',
] as const

export const BEZIEHUNGSZIELE = [
  'feste_beziehung',
  'langfristig',
  'kennenlernen',
  'freundschaft',
  'locker',
  'ehe',
  'offen',
] as const

export const WUENSCHE = [
  'kinder',
  'zusammenwohnen',
  'karriere',
  'familienleben',
  'persoenliche_ziele',
] as const

export const GRUPPENGROESSEN = ['zu_zweit', 'kleine_gruppe', 'grosse_runde', 'beides', 'egal'] as const

export const ZEITEN = ['werktags_tag', 'werktags_abends', 'wochenende', 'spontan'] as const

export const HAEUFIGKEITEN = ['mehrmals_woche', 'woechentlich', 'ab_und_zu'] as const
