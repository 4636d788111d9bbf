import { hash } from '../../kennung'
import { nurLesen } from '../../lager/beobachten'
import type { Mitglied } from '../../mitglied'
import type { Zustand } from '../../zustand'
import { codeUnterwegs } from '../codes'
import { beweis } from './meinTelefon'

/** Tells nothing of the other account. */
export const fragenId = (ich: Pick<Mitglied, 'id'>, anderes: Pick<Mitglied, 'id'>): string =>
  hash(`${ich.id} ${anderes.id}`).slice(0, 20)

/** The member has said that the other account is somebody else's. */
export function fremdMerken({ einkonto: { fremde } }: Zustand, ich: Mitglied, anderes: Mitglied): void {
  fremde[ich.id] = { ...fremde[ich.id], [anderes.id]: true }
}

/**
 * An account that may be the member's too: their number was typed into it, and never confirmed there. While its code
 * is on its way nobody is asked, as the answer is just being typed.
 */
export function zweitesKonto(zustand: Zustand, ich: Mitglied, frage?: string): Mitglied | undefined {
  if (!ich.nummer) return undefined
  const gefunden = Object.values(nurLesen(zustand.mitglieder)).find(
    (wer) =>
      wer.id !== ich.id &&
      wer.nummer_neu === ich.nummer &&
      wer.konto.email &&
      !zustand.einkonto.fremde[ich.id]?.[wer.id] &&
      (frage === undefined || frage === fragenId(ich, wer)) &&
      !codeUnterwegs(zustand, beweis(wer, ich.nummer)),
  )
  return gefunden && zustand.mitglieder[gefunden.id]
}
