export interface Foto {
  erlebnis: string
  von: string
  at: number
  /** Its stored files. */
  dateien: { ganz?: string; unscharf?: string }
  /** Of the file as it came: the same one again is the same photo. */
  abdruck?: string
  /** It may show naked skin: people look at it first, and then it comes blurred. */
  heikel?: true
  /** What the review has decided; without it people still look at it. */
  stand?: 'approved'
  /** Since when its owner shows it to the room. */
  raumSeit?: number
  /** Who is on it and does not want to be seen. */
  verborgen: Record<string, number>
  /** How many have said so: it holds also once an account, and with it a name here, is gone. */
  einwaende?: number
}
