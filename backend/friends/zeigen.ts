import { mag } from '../discover/deck'
import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { zueinander } from './zueinander'

/** Has asked for deletion, or is gone already: nobody finds them any more, nor learns anything new of them. */
export function geht({ mitglieder }: Zustand, wer: string): boolean {
  const mitglied = nurLesen(mitglieder)[wer]
  return !mitglied || Boolean(mitglied.konto.deletion_at)
}

/**
 * Whether a pause or "Anonym" hides a member from this one: from strangers alone, and with "Anonym" not from those whom
 * they like. It says nothing of selfie, photo and wishes, which `zeigbar` asks for where people meet.
 */
export function verstecktVor(zustand: Zustand, wer: string, vor: string): boolean {
  const sichtbarkeit = nurLesen(zustand.mitglieder)[wer]?.konto.sichtbarkeit ?? 'oeffentlich'
  return (
    sichtbarkeit !== 'oeffentlich' &&
    zueinander(zustand, wer, vor) !== 'verbunden' &&
    (sichtbarkeit === 'verborgen' || !mag(zustand, wer, vor))
  )
}
