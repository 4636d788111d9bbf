/** What the member chooses from, by its id and its name in their language. */
export interface Wahl {
  id: string
  name: string
}

interface Lookebene {
  farbe: string
  deckkraft: number
  /** The name of a blend mode. */
  modus: string
}

interface Schriftstil {
  schrift?: string
  gewicht?: string
  kursiv?: boolean
  gross?: boolean
  /** White text that shines in its colour. */
  glow?: boolean
  /** The colour of a pill behind the text, or of a band across the picture. */
  pille?: string
  band?: string
}

interface Bildsticker {
  /** Its path on the back end, open to all. */
  bild: string
  /** Its side, as a fraction of the picture's width. */
  basis: number
}

/** All sizes are fractions of the picture's width, that of the bars of its height. */
export interface Rahmen {
  farbe: string
  breite?: number
  unten?: number
  eck?: number
  balken?: number
  /** Stickers for the four corners; an empty one stays free. */
  ecken?: string[]
}

/** What the camera puts on a face. */
export interface Linse {
  bild: string
  anker: string
  dy: number
  breite?: number
}

type Nach<T> = Partial<Record<string, T>>

/** GET "/snap/kreativ": what pictures can be decorated with. */
export interface Kreativ {
  an: boolean
  saison: string
  wahl: Record<'look' | 'verlauf' | 'schrift' | 'sticker' | 'rahmen' | 'linse', Wahl[]>
  alle: {
    looks: Nach<Lookebene[]>
    verlaeufe: Nach<{ farben: string[] }>
    schriften: Nach<Schriftstil>
    sticker: Nach<Bildsticker>
    rahmen: Nach<Rahmen>
    linsen: Nach<Linse>
  }
  sticker_emoji: Nach<string>
}

/** GET "/saison". */
export interface Saison {
  an: boolean
  schluessel: string
  bis: string
  quelle: string
  sticker: string[]
  gruss: string
  sticker_emoji: Nach<string>
  farben: { a: string; b: string }
  vorschau_text?: string
}

/** GET "/snap/info". */
export interface SnapInfo {
  ort?: { einwilligung?: boolean; vorschlag?: string }
}
