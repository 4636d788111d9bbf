import type { ComponentType, ReactElement } from 'react'
import type { Nachricht } from '../typen'

export interface BildProps {
  nachricht: Nachricht
  /** The message's small print, for a picture that fills the bubble: it lies in its corner. */
  zeit?: ReactElement
  /** For what answers to a tap of its own: a long press is still the message's. */
  onLongPress?: () => void
  /** Where several messages stand in one picture: which of them. */
  onHalten?: (eine: Nachricht) => void
}

/** How the talk shows what a message holds, where words are not enough. */
export interface Ansicht {
  /** Its picture in the bubble. `useHier` leads from there to the talk. */
  Bild: ComponentType<BildProps>
  /** So wide the picture fills the bubble, up to a narrow rim; undefined where it stands in it like words. */
  breite?: (nachricht: Nachricht, fenster: { width: number; height: number }) => number | undefined
  /** The picture stands without a bubble's colour. */
  ohneGrund?: boolean
  /** The picture takes a row by itself: nobody can answer it or select it. */
  allein?: boolean
}
