import { gehen, laufendeGruppen } from '../../calls/gruppe/gruppenanruf'
import { hinausgehen } from '../../chats/dabei'
import { leeren } from '../../chats/nachricht'
import type { Chat } from '../../chats/typen'
import type { Zustand } from '../../zustand'
import { planungLoeschen } from '../planen/spuren'

/** Somebody is out of a room or a group of friends, and out of its call. With the last one it goes itself. */
export function rundeVerlassen(zustand: Zustand, chat: Chat, wer: string): void {
  for (const anruf of laufendeGruppen(zustand)) if (anruf.gruppe === chat.id) gehen(zustand, anruf, wer)
  hinausgehen(chat, wer)
  const runde = zustand.runden.runden[chat.id]
  if (runde) runde.gastgeber = runde.gastgeber.filter((einer) => einer !== wer)
  if (chat.leute.length) return
  for (const nachricht of chat.nachrichten) leeren(zustand, chat, nachricht)
  delete zustand.chats.chats[chat.id]
  delete zustand.runden.runden[chat.id]
  planungLoeschen(zustand, chat.id)
}
