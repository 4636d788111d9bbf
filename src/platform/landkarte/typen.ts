import type { ReactElement, Ref } from 'react'

/** What a vector map looks at. It counts levels in tiles of 512 pixels. */
export interface Blick {
  lat: number
  lon: number
  z: number
}

export interface Sicht {
  w: number
  s: number
  e: number
  n: number
  z: number
}

export interface Vektorkamera {
  /** With `flug` it rises on a long way; without a place its middle stays. */
  fahren: (ziel: Pick<Blick, 'z'> & Partial<Blick>, ms: number, flug?: boolean) => void
}

export interface Vektorprops {
  /** What a browser's screen reader calls it. */
  name: string
  /** The address of its style. */
  stil: string
  /** Followed as it changes. */
  blick: Blick
  zoom: readonly [min: number, max: number]
  /** The layer of the style that stays above what is added. */
  unter: string
  /** Pictures over the ground: the address of their tiles. */
  bilder?: string
  /** Where it is warm, and how much, from 1 to 4. */
  waerme: readonly { lat: number; lon: number; stufe: number }[]
  marken: readonly {
    key: string
    lat: number
    lon: number
    versatz: [x: number, y: number]
    bild: ReactElement
  }[]
  onSicht: (sicht: Sicht) => void
  /** The member has moved it. */
  onBewegt: () => void
  onGeste?: (an: boolean) => void
  /** It can't be shown here, or not now. */
  onFehlt: () => void
  ref: Ref<Vektorkamera>
}
