import { chatsMit } from '../../chats/chat'
import { type Nach, nichts } from '../../trennung'
import type { Zustand } from '../../zustand'
import { getrennteHinaus } from './verlassen'

export const nach: Nach = {
  ...nichts('ende', 'hinaus', 'abgesagt', 'abgemeldet', 'promoterende', 'vereint'),
  block: (zustand, { wer }) => alleDurchsehen(zustand, gruppenMit(zustand, wer)),
  raumWeg: ({ runden }, { raum }) => void delete runden.runden[raum],
  /** Another may lead it now. */
  geloescht(zustand, { wer }) {
    const seine = gruppenMit(zustand, wer)
    return () => alleDurchsehen(zustand, seine)
  },
}

const gruppenMit = (zustand: Zustand, wer: string): string[] =>
  chatsMit(zustand, wer).flatMap(([id, { art }]) => (art === 'gruppe' ? id : []))

function alleDurchsehen(zustand: Zustand, gruppen: readonly string[]): void {
  for (const id of gruppen) {
    const chat = zustand.chats.chats[id]
    if (chat) getrennteHinaus(zustand, chat)
  }
}
