import type { Wirksam } from '@/shell/typen'
import type { ChatAussehen } from './typen'

/** What comes of a chat's record, together with what holds for all chats. */
export function wirksamVon(a: ChatAussehen | undefined): Wirksam | undefined {
  return a && (a.wirksam ?? { blase_wert: a.farbe_wert, hintergrund_werte: a.hintergrund_werte })
}
