import type { Mitglied } from '../mitglied'
import type { Chat, Gespeichert } from './typen'

/** What others wrote and has not come so far yet, newest first: all before a message that has came as far. */
export function* ausstehend(
  { nachrichten }: Chat,
  { id }: Mitglied,
  bis: 'zugestellt' | 'gelesen',
): Generator<Gespeichert> {
  for (let i = nachrichten.length - 1; i >= 0; i--) {
    const nachricht = nachrichten[i]
    if (!nachricht || nachricht.von === id) continue
    if (nachricht[bis]) return
    yield nachricht
  }
}

/** How many messages the member has still to read in this chat. */
export const ungelesen = (chat: Chat, ich: Mitglied): number =>
  [...ausstehend(chat, ich, 'gelesen')].filter((eine) => !eine.geloescht && !eine.entferntVon[ich.id]).length
