import { nurLesen } from '../beobachten'
import { tagUm } from '../tage'
import type { Zustand } from '../zustand'

const JE_TAG = 3

/** The double hearts that a member may still send today. */
export function sehrUebrig({ discover }: Zustand, ich: string): number {
  const heute = tagUm()
  const gesendet = Object.values(nurLesen(discover.antworten)[ich] ?? {}).filter(
    ({ art, wann }) => art === 'sehr' && tagUm(wann) === heute,
  )
  return Math.max(0, JE_TAG - gesendet.length)
}
