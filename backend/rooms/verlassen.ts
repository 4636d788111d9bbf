import { leeren } from '../chats/nachricht'
import type { Chat } from '../chats/typen'
import type { Mitglied } from '../mitglied'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

/** The member leaves the room, and nothing of theirs stays there: not even that they once wrote. */
export function raumVerlassen(zustand: Zustand, chat: Chat, { id }: Mitglied): void {
  const andere = chat.leute.filter((wer) => wer !== id)
  for (const nachricht of chat.nachrichten) {
    if (nachricht.von === id) {
      leeren(zustand, chat, nachricht)
      for (const wer of andere) nachricht.entferntVon[wer] ??= jetzt()
    } else if (nachricht.reaktionen[id]) {
      delete nachricht.reaktionen[id]
      nachricht.geaendert = jetzt()
    }
  }
  delete chat.je[id]
  chat.leute = andere
}
