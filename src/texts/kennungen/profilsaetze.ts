/** Sentence starts that members finish on their profile. */
export const PROFILSAETZE = [
  'sonntag',
  'lache',
  'frag_mich',
  'reise',
  'essen',
  'geheimtipp',
  'nie_wieder',
  'wochenende',
  'superkraft',
  'stolz',
  'lernen',
  'date',
] as const

/** No longer offered, still on some profiles. */
export const FRUEHERE_PROFILSAETZE = ['samstag'] as const
