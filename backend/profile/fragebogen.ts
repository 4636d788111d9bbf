import { FRAGEBOGEN_FERTIG, FRAGEN_ZUR_LIEBE } from '../../src/profile/fragebogen'
import { suchtLiebe } from '../rooms/liebe'
import type { Zustand } from '../zustand'
import { meinProfil } from './meinProfil'

/**
 * Where the set-up questionnaire goes on. Whoever comes to look for love after its end is asked about that too, once;
 * whoever no longer does has no such questions left.
 */
export function naechsteFrage(zustand: Zustand, wer: string): number {
  const { angaben, nach_liebe_gefragt } = meinProfil(zustand, wer)
  const { onboarding_step = 0 } = angaben
  if (onboarding_step < FRAGEN_ZUR_LIEBE) return onboarding_step
  if (!suchtLiebe(zustand, wer)) return FRAGEBOGEN_FERTIG
  return onboarding_step === FRAGEBOGEN_FERTIG && !nach_liebe_gefragt ? FRAGEN_ZUR_LIEBE : onboarding_step
}
