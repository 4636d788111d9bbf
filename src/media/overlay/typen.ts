/**
 * What lies over a picture. Places are fractions of its width and height, sizes go with the width in which it is
 * drawn: so it looks the same in a bubble and on a whole screen. Where it covers something, the back end takes that
 * out of the stored file too.
 */
export interface Overlay {
  texte?: Textstueck[]
  sticker?: Stickerstueck[]
  striche?: Strichzug[]
  /** A look's id. */
  filter?: string
  /** How strongly the picture itself is blurred. */
  weich?: number
  rahmen?: string
  verlauf?: string
}

export interface Textstueck {
  text: string
  x: number
  y: number
  farbe: string
  groesse?: number
  /** A font style's id. */
  stil?: string
}

type Stickerart = 'bild' | 'saison' | 'emoji' | 'info'

export interface Stickerstueck {
  art: Stickerart
  /** The id of a picture or of a season's motif, the emoji itself, or what an info sticker tells. */
  motiv: string
  x: number
  y: number
  groesse?: number
  /** Degrees, clockwise. */
  drehung?: number
  /** An info sticker's look and words. */
  stil?: string
  text?: string
}

export interface Strichzug {
  farbe: string
  /** In dots of a picture 1080 dots wide. */
  dicke: number
  punkte: [x: number, y: number][]
}
