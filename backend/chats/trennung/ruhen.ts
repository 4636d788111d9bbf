import { hauptfoto } from '../../profile/hauptfoto'
import type { Zustand } from '../../zustand'
import { chatZuZweit } from '../chat'
import type { Chat } from '../typen'
import { nameVon } from '../wer'

/** Whether their chat hangs on the friendship: one that began otherwise goes on without it, as does any with the team. */
export const endetMitFreundschaft = (zustand: Zustand, a: string, b: string): boolean =>
  chatZuZweit(zustand, a, b)?.art === 'freund' && ![a, b].some((wer) => zustand.mitglieder[wer]?.teamrolle)

/** Nobody writes there any more, and neither hears what becomes of the other. */
export function ruhenLassen(zustand: Zustand, chat: Chat): void {
  if (chat.ruht) return
  chat.ruht = true
  chat.damals = Object.fromEntries(
    chat.leute.map((wer) => [wer, { name: nameVon(zustand, wer), foto: hauptfoto(zustand, wer) }]),
  )
}

export function aufleben(chat: Chat): void {
  delete chat.ruht
  delete chat.damals
}
