export const STERNZEICHEN = [
  'steinbock',
  'wassermann',
  'fische',
  'widder',
  'stier',
  'zwillinge',
  'krebs',
  'loewe',
  'jungfrau',
  'waage',
  'skorpion',
  'schuetze',
] as const

export type Sternzeichen = (typeof STERNZEICHEN)[number]
