/** Animals that stand in for the name of a member who writes anonymously. */
export const TARNNAMEN = [
  'fuchs',
  'steinbock',
  'adler',
  'murmeli',
  'dachs',
  'reh',
  'luchs',
  'biber',
  'igel',
  'marder',
  'gams',
  'otter',
  'falke',
  'hase',
  'eule',
  'kranich',
  'specht',
  'wiesel',
  'schwan',
  'reiher',
  'hirsch',
  'salamander',
  'kolibri',
  'delfin',
] as const

export type Tarnname = (typeof TARNNAMEN)[number]
