/** What a member feels like doing today. */
export const LUST = [
  'treffen',
  'kaffee',
  'ausgang',
  'sport',
  'reise',
  'chat',
  'freundschaft',
  'fest',
] as const

export type Lust = (typeof LUST)[number]
