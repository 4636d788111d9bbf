import { WEISS } from '@/shell/aussehen/kontrast'
import { F } from '@/shell/thema'
import type { Wirksam } from '@/shell/typen'
import type { ChatAussehen } from './typen'

/** What comes of a chat's record, together with what holds for all chats. */
export function wirksamVon(a: ChatAussehen | undefined): Wirksam | undefined {
  return a && (a.wirksam ?? { blase_wert: a.farbe_wert, hintergrund_werte: a.hintergrund_werte })
}

/** Of the member's own bubbles; the accent, unless they have chosen another. */
export const meineFarbe = (wirksam?: Wirksam | null): string => wirksam?.blase_wert || F.korall

export const meineSchrift = (wirksam?: Wirksam | null) => (wirksam?.blase_schrift || WEISS) as `#${string}`
