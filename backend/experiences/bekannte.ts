import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { geschuetzt } from './sichtbar'
import { istDabei, mitStand } from './teilnehmen'

/**
 * Whom a member may know by name from each experience. Those who keep their name to themselves and those in a
 * protected topic are nobody's acquaintances.
 */
export const bekannteAus = (zustand: Zustand, ich: string): string[][] =>
  Object.values(nurLesen(zustand.experiences.erlebnisse)).flatMap((eines) => {
    const { gastgeber, status, leute } = eines
    if (status !== 'offen' || geschuetzt(eines) || !istDabei(eines, ich)) return []
    const gezeigte = mitStand(eines, 'dabei').filter((wer) => leute[wer]?.zeigen)
    return [gastgeber ? [gastgeber, ...gezeigte] : gezeigte]
  })
