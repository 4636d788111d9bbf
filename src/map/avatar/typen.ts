export type Stil = '3d' | 'comic' | 'anime'

/** What can be changed about a figure, and into what; in the order in which it is offered. */
export const OPTIONEN = {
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

export type Kategorie = keyof typeof OPTIONEN

/** GET "/me/avatar", and the answer to whatever changes it. */
export interface AvatarStand {
  hat_foto: boolean
  einwilligung: boolean
  /** What friends see on the map. */
  aktiv: { id: string } | null
  /** Made, and not taken over yet. */
  vorschau: { id: string } | null
  stile: { id: Stil }[]
  optionen: Partial<Record<Kategorie, { id: string }[]>>
  /** The steps of the current figure; `aenderung` is "frisur:kurz", and missing for the first. */
  verlauf: { id: string; status: 'vorschau' | 'alt'; aenderung?: string }[]
  /** More figures of the member's, to be put on the map again. */
  gespeichert: string[]
  kontingent: { avatar_aenderungen: { zeitraum: 'tag' | 'woche'; von: number; genutzt: number } }
}
