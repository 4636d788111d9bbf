import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { verbergen } from './schutz'
import type { Chat } from './typen'
import { verborgen } from './wer'

/** Lets somebody into a chat of several. They may read what was said before, and it counts as read. */
export function hineinlassen(zustand: Zustand, chat: Chat, wer: string): void {
  if (chat.leute.includes(wer)) return
  const { nachrichten } = nurLesen(chat)
  for (const von of new Set(nachrichten.map((eine) => eine.von))) {
    if (verborgen(zustand, chat, von, wer)) verbergen(chat, von, wer)
  }
  chat.leute = [...chat.leute, wer]
  chat.je[wer] = { gelesen: nachrichten.at(-1)?.id ?? 0 }
}

/** What they have written stays. */
export function hinausgehen(chat: Chat, wer: string): void {
  delete chat.je[wer]
  chat.leute = chat.leute.filter((einer) => einer !== wer)
}
