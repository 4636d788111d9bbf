import type { PushDaten } from '../../src/shell/pushDaten'
import { mitteilen } from '../mitteilungen/mitteilen'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { zuZweit } from './chat'
import type { Chat } from './typen'

/** Tells a member what somebody did in a chat of theirs, unless they have muted it. */
export function bescheidGeben(
  zustand: Zustand,
  chat: Chat,
  an: string,
  art: PushDaten['art'],
  worte: () => string,
): void {
  if ((chat.je[an]?.stummBis ?? 0) > jetzt()) return
  const daten = zuZweit(chat) ? { art, match_id: chat.id } : { art: 'raum_chat', raum: chat.id }
  mitteilen(zustand, an, daten, worte)
}

export const nameVon = ({ mitglieder }: Zustand, wer: string): string =>
  mitglieder[wer]?.konto.display_name ?? ''
