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

/** Whom a member may meet where they look: how far away each is, undefined for all others. */
function inReichweite(zustand: Zustand, ich: string): (wer: string) => { km: number | null } | undefined {
  const neu = neueFuer(zustand, ich)
  const hier = aufenthalt(zustand, ich)
  const hierzulande = land(zustand, ich, hier)
  return (id) => {
    const dort = aufenthalt(zustand, id)
    const km = distanz(hier, dort)
    const nah = hier?.km ? km !== null && km <= hier.km : land(zustand, id, dort) === hierzulande
    return nah && neu(id) ? { km } : undefined
  }
}

/** Everybody who fits the member, and whom the member fits: the best first, and always in the same order. */
export function kandidaten(zustand: Zustand, ich: string): Kandidat[] {
  const ichSelbst = mensch(zustand, ich)
  const erreichbar = inReichweite(zustand, ich)
  return Object.keys(nurLesen(zustand.mitglieder))
    .flatMap((id) => {
      const da = erreichbar(id)
      return da ? [{ id, ...da, ...passung(ichSelbst, mensch(zustand, id), da.km) }] : []
    })
    .sort((a, b) => b.score - a.score || vergleich(a.id, b.id))
}

/** Whether there is somebody whom the member has not answered yet. */
export function jemandOffen(zustand: Zustand, ich: string): boolean {
  const beantwortet = nurLesen(zustand.discover.antworten)[ich] ?? {}
  const erreichbar = inReichweite(zustand, ich)
  return Object.keys(nurLesen(zustand.mitglieder)).some((id) => !beantwortet[id] && erreichbar(id))
}

export const vergleich = (a: string, b: string): number => Number(a > b) - Number(a < b)
