import type { ChatZeile } from '../../../src/chats/zeile/typen'
import type { SnapKurz } from '../../../src/media/typen'
import { sichtbare } from '../../chats/chat'
import type { Chat, Gespeichert } from '../../chats/typen'
import { verzeichnis } from '../../lager/verzeichnis'
import type { Zustand } from '../../zustand'
import type { GespeichertesMedium } from '../chatmedien/typen'
import { snapFuer } from './snapFuer'

const nachChat = verzeichnis<GespeichertesMedium>(({ snap, chat }) => (snap ? chat : undefined))

/** What the inbox tells of a chat's snaps: those still to be opened, else the last message where it is one. */
export function snapsIn(
  zustand: Zustand,
  chat: Chat,
  ich: string,
  letzte?: Gespeichert,
): Pick<ChatZeile, 'snaps_neu' | 'snap_letzte'> {
  const { medien } = zustand.media
  const neue = nachChat(medien, chat.id).flatMap(([id, { von, nachricht }]) => {
    const medium = von !== ich && sichtbare(chat, ich, nachricht) ? medien[id] : undefined
    const snap = medium && snapFuer(zustand, ich, medium)
    return snap?.sichtbar ? snap : []
  })
  const letzter = letzte?.medium?.snap && medien[letzte.medium.id]
  const eigener = letzter && snapFuer(zustand, ich, letzter)
  const zeigt = neue.at(-1) ?? eigener
  // What the review has refused is no snap to whoever it was for.
  if (!zeigt || zeigt.entfernt) return {}
  const { art, von_mir = false, geoeffnet, screenshot, zustand: weit = 'gesendet' } = zeigt
  const snap_letzte: SnapKurz = von_mir
    ? { art, von_mir, zustand: weit, ...(screenshot && { screenshot }) }
    : { art, von_mir, zustand: geoeffnet ? 'geoeffnet' : 'neu' }
  return { snap_letzte, ...(neue.length > 0 && { snaps_neu: neue.length }) }
}
