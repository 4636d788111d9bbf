import { mag } from '../discover/deck'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import type { Mitglied } from '../mitglied'
import type { Zustand } from '../zustand'
import { zueinander } from './zueinander'

/** Has asked for deletion, or is gone already: nobody finds them any more, nor learns anything new of them. */
export function geht({ mitglieder }: Pick<Zustand, 'mitglieder'>, wer: string): boolean {
  const mitglied = nurLesen(mitglieder)[wer]
  return !mitglied || Boolean(mitglied.konto.deletion_at)
}

/** Who makes a pause is seen by no stranger, and sees none. */
export const machtPause = ({ konto }: NurLesbar<Mitglied>): boolean => konto.sichtbarkeit === 'verborgen'

/**
 * Whether a pause, of either, or "Anonym" hides a member from this one: from strangers alone, and with "Anonym" not from
 * those whom they like. Without `vor` it is somebody who has no account. It says nothing of selfie, photo and wishes,
 * which `zeigbar` asks for where people meet.
 */
export function verstecktVor(zustand: Zustand, wer: string, vor = ''): boolean {
  const { [wer]: seines, [vor]: meines } = nurLesen(zustand.mitglieder)
  const pause = Boolean((seines && machtPause(seines)) || (meines && machtPause(meines)))
  const anonym = seines?.konto.sichtbarkeit === 'anonym'
  if (!pause && !anonym) return false
  return (pause || !mag(zustand, wer, vor)) && zueinander(zustand, wer, vor) !== 'verbunden'
}
