import type { Mitglied } from '../mitglied'
import type { Zustand } from '../zustand'
import { meineChats } from './chat'
import type { Chat } from './typen'

/** How many messages the member has still to read in this chat. */
export const ungelesen = ({ nachrichten }: Chat, { id }: Mitglied): number =>
  nachrichten.filter(({ von, gelesen, geloescht, entferntVon }) => {
    return von !== id && !gelesen && !geloescht && !entferntVon[id]
  }).length

/** In how many chats something is unread, or marked as such. */
export const ungeleseneChats = (zustand: Zustand, ich: Mitglied): number =>
  meineChats(zustand, ich).filter((chat) => ungelesen(chat, ich) > 0 || chat.je[ich.id]?.markiert).length
