/** Whom somebody in need can call. */
export const KRISENLINIEN = [
  'ambulanz',
  'dargebotene_hand',
  'jugend',
  'notruf',
  'polizei',
  'telefonseelsorge',
] as const

/** What two members can share in private, beside their open rooms. */
export const PRIVATES = ['erotik', 'gesundheit'] as const

export type Privates = (typeof PRIVATES)[number]
