import type { Farbe, Hintergrund, Hintergrundfoto, Wirksam } from '@/shell/typen'

/** GET "/me/chat-aussehen": how the member sees one chat. An empty id takes what they have set for all. */
export interface ChatAussehen extends Hintergrundfoto {
  farben?: Farbe[]
  farbe?: string
  hintergruende?: Hintergrund[]
  hintergrund?: string
  wirksam?: Wirksam
  /** Of this chat's own choice, for a record without what comes of it. */
  farbe_wert?: string
  hintergrund_werte?: string[]
}
