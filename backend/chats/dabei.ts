import { nurLesen } from '../lager/beobachten'
import { getrennt } from '../trennung'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { nachrichtIn } from './chat'
import { leeren } from './nachricht'
import type { Chat } from './typen'
import { verbergen, verborgen } from './wer'

/**
 * Lets somebody into a chat of several. They may read what was said before, and it counts as read; what opens once was
 * for those who were there.
 */
export function hineinlassen(zustand: Zustand, chat: Chat, wer: string): void {
  if (chat.leute.includes(wer)) return
  const { nachrichten } = nurLesen(chat)
  for (const von of new Set(nachrichten.map((eine) => eine.von))) {
    if (verborgen(zustand, chat, von, wer)) verbergen(chat, von, wer)
  }
  for (const { id, von, medium } of nachrichten) {
    const einmal = medium && nurLesen(zustand.media.medien)[medium.id]?.einmal && von !== wer
    const eine = einmal && nachrichtIn(chat, id)
    if (eine) eine.entferntVon[wer] ??= jetzt()
  }
  chat.leute = [...chat.leute, wer]
  chat.je[wer] = { ...chat.je[wer], gelesen: nachrichten.at(-1)?.id ?? 0 }
}

/** What they have written stays, and so does their lock, should they come back. */
export function hinausgehen(chat: Chat, wer: string): void {
  if (chat.je[wer]?.gesperrt) chat.je[wer] = { gesperrt: true }
  else delete chat.je[wer]
  chat.leute = chat.leute.filter((einer) => einer !== wer)
}

/** Nobody is left in it: it goes with all that was said. */
export function aufloesen(zustand: Zustand, id: string): void {
  const chat = zustand.chats.chats[id]
  for (const nachricht of chat?.nachrichten ?? []) if (chat) leeren(zustand, chat, nachricht)
  delete zustand.chats.chats[id]
  getrennt(zustand, 'raumWeg', { raum: id })
}
