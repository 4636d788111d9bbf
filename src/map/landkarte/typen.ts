import type { ReactNode } from 'react'
import type { Grenzen } from '../ansicht/ansicht'
import type { Punkt, Wolke } from '../typen'

/** Something at a place on the map. A layer, such as the friends or the businesses, is a list of them. */
export interface Nadel extends Punkt {
  /** Of its own among all on the map. */
  key: string
  /** The box in which it is drawn, and the pixel of it that sits on the place. */
  breite: number
  hoehe: number
  ankerX: number
  ankerY: number
  /** What it is, for the screen reader. */
  label: string
  onPress?: () => void
  inhalt: ReactNode
}

/** Where the map shall move; each new `n` moves it again. */
export interface Ziel extends Punkt {
  zoom?: number
  n: number
}

export interface LandkarteProps {
  hoehe: number
  /** What it shows at first; without anything the whole country. It is followed until the member moves the map. */
  start: readonly Punkt[]
  /** The margin around that. */
  rand?: number
  /** Later ones lie over earlier ones. */
  nadeln: readonly Nadel[]
  /** The member's own place: a button leads there. */
  ich?: Punkt
  /** Lies over the top of the map. */
  oben?: ReactNode
  /** Lies over its lower edge, beside the buttons. */
  unten?: ReactNode
  /** Hears of a finger on the map: the page around it should not scroll meanwhile. */
  onGeste?: (an: boolean) => void
  onAusschnitt?: (grenzen: Grenzen) => void
  wolken?: readonly Wolke[]
  ziel?: Ziel
}

/** What a screen lays over its map, such as the businesses or what is on tonight. */
export interface Kartenebene {
  /** What chooses from it, above the map. */
  chips: readonly ReactNode[]
  /** What narrows it down further, below all chips. */
  filter?: ReactNode
  nadeln: readonly Nadel[]
  /** Why there is nothing. */
  hinweis?: string
  /** Opens over the screen with what was tapped. */
  blatt?: ReactNode
}
