import { leeren } from '../chats/nachricht'
import { themenchat, themenchats } from '../chats/themenchat'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

/** The member is out of the topic and its chat. What they have written stays, as they showed when they wrote it. */
export function themaVerlassen(zustand: Zustand, wer: string, raum: string): void {
  delete zustand.rooms.themen[wer]?.[raum]
  const deck = zustand.discover.decks[wer]
  if (deck?.privat.includes(raum)) deck.privat = deck.privat.filter((einer) => einer !== raum)
  const chat = themenchat(zustand, wer, raum)
  if (!chat) return
  delete chat.je[wer]
  chat.leute = chat.leute.filter((einer) => einer !== wer)
}

/** Nothing of the member's stays in the topic: not even that they once wrote there. */
export function themaVergessen(zustand: Zustand, wer: string, raum: string): void {
  themaVerlassen(zustand, wer, raum)
  for (const chat of themenchats(zustand, raum)) {
    for (const nachricht of chat.nachrichten) {
      if (nachricht.von === wer) {
        leeren(zustand, chat, nachricht)
        for (const anderer of chat.leute) nachricht.entferntVon[anderer] ??= jetzt()
      } else if (nachricht.reaktionen[wer]) {
        delete nachricht.reaktionen[wer]
        nachricht.geaendert = jetzt()
      }
    }
    delete chat.decknamen?.[wer]
  }
}
