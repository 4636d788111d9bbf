/** What the wishes for a partner and the protected area offer to choose from. */
export const LEBENSSTIL = [
  'sportlich',
  'naturnah',
  'kulturell',
  'gesellig',
  'ruhig',
  'spontan_leben',
] as const

export const ORIENTIERUNG = [
  'heterosexuell',
  'homosexuell',
  'bisexuell',
  'pansexuell',
  'asexuell',
  'queer',
  'auf_der_suche',
] as const

export const BEDUERFNISSE = [
  'geborgenheit',
  'zaertlichkeit',
  'leidenschaft',
  'offene_worte',
  'zeit_fuer_mich',
] as const

export const VORLIEBEN = [
  'langsam_angehen',
  'kuscheln',
  'romantik_zuerst',
  'ausprobieren',
  'fuehren',
  'fuehren_lassen',
] as const

export const GRENZEN = [
  'nur_mit_schutz',
  'nicht_sofort',
  'keine_bilder',
  'nie_betrunken',
  'nur_in_beziehung',
] as const

export const BEZIEHUNGSMODELL = ['monogam', 'offene_beziehung', 'polyamor', 'wir_finden_es_heraus'] as const

export const WUNSCHWAHL = [
  ...LEBENSSTIL,
  ...ORIENTIERUNG,
  ...BEDUERFNISSE,
  ...VORLIEBEN,
  ...GRENZEN,
  ...BEZIEHUNGSMODELL,
]
