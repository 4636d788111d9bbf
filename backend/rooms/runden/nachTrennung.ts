/*
 * Keeps groups and rooms in order after a block, a deleted account or a removed room.
 */
import { chatsMit } from '../../chats/chat'
import type { Chat } from '../../chats/typen'
import { type Nach, nichts } from '../../trennung'
import type { Zustand } from '../../zustand'
import { rolleVon } from './runde'
import { getrennteHinaus, uebergeben } from './verlassen'

export const nach: Nach = {
  ...nichts('ende', 'hinaus', 'abgesagt', 'abgemeldet', 'promoterende', 'vereint'),
  block(zustand, { wer }) {
    for (const chat of gruppenMit(zustand, wer)) getrennteHinaus(zustand, chat)
  },
  raumWeg: ({ runden }, { raum }) => void delete runden.runden[raum],
  geloescht(zustand, { wer }) {
    // Gathered before the person is gone, since afterwards `rolleVon` could no longer tell which
    // groups they led. The returned function then hands these on, skipping any left empty.
    const geleitete = gruppenMit(zustand, wer).filter((chat) => rolleVon(zustand, chat, wer) === 'gastgeber')
    return () => {
      for (const chat of geleitete) if (chat.leute.length) uebergeben(zustand, chat)
    }
  },
}

const gruppenMit = (zustand: Zustand, wer: string): Chat[] =>
  chatsMit(zustand, wer).flatMap(([id, { art }]) => (art === 'gruppe' ? (zustand.chats.chats[id] ?? []) : []))
