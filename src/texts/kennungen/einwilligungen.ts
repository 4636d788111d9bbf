/** The purposes for which a member gives or withdraws consent, in the order of the account screen. */
export const EINWILLIGUNGEN = [
  'agb_datenschutz',
  'sensibel',
  'biometrie',
  'standort',
  'ki',
  'marketing',
  'kontakte',
  'gesundheit',
  'geschuetzt_bilder',
] as const

export type Einwilligung = (typeof EINWILLIGUNGEN)[number]
