import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import type { Gespeichert } from './typen'

/** The message in which this place, share or poll lies. */
export const nachrichtMit = ({ chats }: Zustand, chat: string, id: string): Gespeichert | undefined =>
  chats.chats[chat]?.nachrichten.findLast(({ beilage }) => beilage && 'id' in beilage && beilage.id === id)

/** Open chats hear of it with their next poll. */
export function beilageGeaendert(zustand: Zustand, chat: string, id: string): void {
  const nachricht = nachrichtMit(zustand, chat, id)
  if (nachricht) nachricht.geaendert = jetzt()
}
