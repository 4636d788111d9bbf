import { nurLesen } from '../lager/beobachten'
import { type Aufenthalt, aufenthalt, distanz } from '../map/ort'
import { landBei } from '../profile/ort/orte'
import type { Zustand } from '../zustand'
import { mensch } from './passung/mensch'
import { type Passung, passung } from './passung/passung'
import { neueFuer } from './zeigbar'

export interface Kandidat extends Passung {
  id: string
  km: number | null
}

/** The country somebody is in: on a trip, the one it led to. */
function land(zustand: Zustand, wer: string, wo: Aufenthalt | undefined): string | undefined {
  return wo?.reise ? landBei(wo.punkt) : nurLesen(zustand.mitglieder)[wer]?.konto.country
}

/** Everybody who fits the member, and whom the member fits: the best first, and always in the same order. */
export function kandidaten(zustand: Zustand, ich: string): Kandidat[] {
  const neu = neueFuer(zustand, ich)
  const ichSelbst = mensch(zustand, ich)
  const hier = aufenthalt(zustand, ich)
  const hierzulande = land(zustand, ich, hier)
  return Object.keys(nurLesen(zustand.mitglieder))
    .filter(neu)
    .flatMap((id) => {
      const dort = aufenthalt(zustand, id)
      const km = distanz(hier, dort)
      const nah = hier?.km ? km !== null && km <= hier.km : land(zustand, id, dort) === hierzulande
      return nah ? [{ id, km, ...passung(ichSelbst, mensch(zustand, id), km) }] : []
    })
    .sort((a, b) => b.score - a.score || vergleich(a.id, b.id))
}

export const vergleich = (a: string, b: string): number => Number(a > b) - Number(a < b)
