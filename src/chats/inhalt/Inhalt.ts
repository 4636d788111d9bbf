import type { ComponentType, ReactElement } from 'react'
import type { Medium, Nachricht } from '../typen'

/** Whatever speaks of a message: itself, a quote of it, its pin, its line in the inbox. */
export interface Traeger extends Pick<Nachricht, 'beilage' | 'anruf' | 'album' | 'empfehlung'> {
  medium?: Medium | Medium['art'] | boolean | '' | null
  bild?: boolean
  dauer?: number
}

export interface BildProps {
  nachricht: Nachricht
  /** The message's small print, for a picture that fills the bubble: it lies in its corner. */
  zeit?: ReactElement
  /** For what answers to a tap of its own: a long press is still the message's. */
  onLongPress?: () => void
}

/** A kind of thing that a message can hold besides its text. */
export interface Inhalt {
  in: (traeger: Traeger) => boolean
  /** What a quote, a pin and a notice say of it. */
  worte: (traeger: Traeger) => string
  /** What the inbox says, where that differs. */
  zeile?: (traeger: Traeger) => string
  /** Its picture in the bubble, where its words are not enough. `useHier` leads from there to the talk. */
  Bild?: ComponentType<BildProps>
  /** So wide the picture fills the bubble, up to a narrow rim; undefined where it stands in it like words. */
  breite?: (nachricht: Nachricht, fenster: { width: number; height: number }) => number | undefined
  /** The picture stands without a bubble's colour. */
  ohneGrund?: boolean
  /** The picture takes a row by itself: nobody can answer it or select it. */
  allein?: boolean
}

/** What a medium is; a quote tells only that there was one. */
export const mediumArt = ({ medium, bild }: Traeger): Medium['art'] | undefined => {
  if (typeof medium === 'string' && medium) return medium
  if (typeof medium === 'object' && medium) return medium.art
  return medium || bild ? 'foto' : undefined
}
