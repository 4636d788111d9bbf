import type { PushDaten } from '../../src/shell/pushDaten'
import { mitteilen } from '../mitteilungen/mitteilen'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import type { Chat } from './typen'

/** Tells a member what somebody did in a chat of theirs, unless they have muted it. */
export function bescheidGeben(
  zustand: Zustand,
  { id, je }: Chat,
  an: string,
  art: PushDaten['art'],
  text: string,
): void {
  if ((je[an]?.stummBis ?? 0) <= jetzt()) mitteilen(zustand, an, { art, match_id: id }, text)
}

export const nameVon = ({ mitglieder }: Zustand, wer: string): string =>
  mitglieder[wer]?.konto.display_name ?? ''
