import type { Medium } from '@/media/typen'
import type { Nachricht } from '../typen'

/** Whatever speaks of a message: itself, a quote of it, its pin, its line in the inbox. */
export interface Traeger extends Pick<Nachricht, 'beilage' | 'anruf' | 'album'> {
  medium?: Medium | Medium['art'] | boolean | '' | null
  bild?: boolean
  dauer?: number
  empfehlung?: Nachricht['empfehlung'] | boolean
}

/** A kind of thing that a message can hold besides its text; how it looks stands in `ansichten.tsx`. */
export interface Inhalt {
  in: (traeger: Traeger) => boolean
  /** What a quote, a pin and a notice say of it. */
  worte: (traeger: Traeger) => string
  /** What the inbox says, where that differs. */
  zeile?: (traeger: Traeger) => string
}

/** What a medium is; a quote tells only that there was one. */
export const mediumArt = ({ medium, bild }: Traeger): Medium['art'] | undefined => {
  if (typeof medium === 'string' && medium) return medium
  if (typeof medium === 'object' && medium) return medium.art
  return medium || bild ? 'foto' : undefined
}
