import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { TAG } from '../../bremsen'
import { nurLesen } from '../../lager/beobachten'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'

/** From the request to the deletion. */
export const FRIST = 30 * TAG

/**
 * Whoever leaves us can't keep an appointment. They have a day to think better of it: only what begins before then is off
 * at once, so that the others hear in time.
 */
export function kommtNicht({ mitglieder }: Zustand, wer: string, wann: number): boolean {
  const mitglied = nurLesen(mitglieder)[wer]
  if (!mitglied) return true
  const { deletion_at } = mitglied.konto
  if (!deletion_at) return false
  return wann <= jetzt() + TAG || deletion_at <= serverZeit(jetzt() + FRIST - TAG)
}
