import type { Thema } from '../../../src/shell/thema'
import type { Befund } from '../../media/chatmedien/typen'

/** What a member has chosen for all chats, or for one; an empty id is the standard. */
export interface Wahl {
  /** Of the member's own bubbles. */
  farbe: string
  hintergrund: string
  /** Chosen after the background, which waits behind it. */
  foto?: { datei: string; at: number; befund: Befund }
}

export interface Aussehen extends Wahl {
  modus: Thema | ''
  akzent: string
  schrift: string
  /** By the chat's key. */
  chats: Record<string, Wahl>
}
