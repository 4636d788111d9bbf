/** What a member can change on the map avatar, by category. */
export const AVATAR = {
  frisur: ['kurz', 'lang', 'locken', 'zopf', 'dutt', 'glatze'],
  haarfarbe: ['blond', 'braun', 'schwarz', 'rot', 'grau', 'bunt'],
  augen: ['ohne_brille', 'brille', 'sonnenbrille'],
  bart: ['ohne', 'dreitage', 'vollbart'],
  hautton: ['heller', 'dunkler'],
  outfit: ['alltag', 'sport', 'business', 'abend', 'winter', 'sommer'],
  accessoires: ['keine', 'kappe', 'schmuck', 'tasche'],
  pose: ['stehen', 'winken', 'daumen', 'sitzen'],
  stimmung: ['froehlich', 'cool', 'ueberrascht', 'verliebt', 'muede'],
} as const

export type Avatarteil = keyof typeof AVATAR

/** How the avatar is drawn. */
export const STILE = ['3d', 'comic', 'anime'] as const

export type Stil = (typeof STILE)[number]
