import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { mitStand } from './teilnehmen'
import type { Ereignis } from './typen'

export const eventchatId = (id: string): string => `e_${id}`

/** Whoever takes part has it among their chats, and finds back to it there. */
export function eventchatAngleichen({ chats }: Zustand, id: string, eines: NurLesbar<Ereignis>): void {
  const { gastgeber, titel, start, seit } = eines
  const dabei = [...(gastgeber ? [gastgeber] : []), ...mitStand(eines, 'dabei')]
  const nummer = eventchatId(id)
  const bisher = nurLesen(chats.chats)[nummer]
  if (!bisher && !dabei.length) return
  if (bisher && bisher.leute.length === dabei.length && dabei.every((wer) => bisher.leute.includes(wer)))
    return
  chats.chats[nummer] ??= {
    ...{ id: nummer, art: 'event', name: titel, start: serverZeit(start), seit },
    ...{ leute: [], nachrichten: [], fixiert: [], je: {} },
  }
  const chat = chats.chats[nummer]
  for (const wer of chat.leute) if (!dabei.includes(wer)) delete chat.je[wer]
  chat.leute = dabei
}
