import { neueId } from '../kennung'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

const TAG = 24 * 3600_000

/** Who asked whom, how many days they have been friends, and who counts the other as close. */
const FREUNDE: { von: string; an: string; tage?: number; eng?: string[] }[] = [
  { von: 'lea', an: 'mia', tage: 400, eng: ['lea', 'mia'] },
  { von: 'noah', an: 'mia', tage: 230 },
  { von: 'elif', an: 'mia', tage: 90 },
  { von: 'noah', an: 'elif', tage: 30 },
  { von: 'luca', an: 'lea', tage: 12 },
  { von: 'chiara', an: 'lea' },
  { von: 'lea', an: 'samuel' },
]

export function demoFreunde({ friends, mitglieder }: Zustand): void {
  for (const { von, an, tage, eng = [] } of FREUNDE) {
    // Long after the others' demo data: they may have left.
    if (!mitglieder[von] || !mitglieder[an]) continue
    const gefragt = jetzt() - ((tage ?? 0) + 1) * TAG
    const seit = tage === undefined ? {} : { seit: gefragt + TAG }
    friends.freundschaften[neueId()] = { von, an, gefragt, eng, ...seit }
  }
}
