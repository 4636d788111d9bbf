import { nurLesen } from '../lager/beobachten'
import { distanz } from '../map/ort'
import type { Zustand } from '../zustand'
import { type Mensch, mensch } from './passung/mensch'
import { passung } from './passung/passung'
import { neueFuer } from './zeigbar'

export interface Kandidat {
  id: string
  km: number | null
  score: number
}

/** Whom a member may meet where they look: how far away each is, undefined for all others. */
function inReichweite(zustand: Zustand, ich: Mensch): (wer: Mensch) => { km: number | null } | undefined {
  const neu = neueFuer(zustand, ich.id)
  const umkreis = ich.wo?.km
  return (wer) => {
    const km = distanz(ich.wo, wer.wo)
    const nah = umkreis ? km !== null && km <= umkreis : wer.land === ich.land
    return nah && neu(wer.id) ? { km } : undefined
  }
}

/** Everybody who fits the member, and whom the member fits: the best first, and always in the same order. */
export function kandidaten(zustand: Zustand, ich: string, gefragt = (_: string) => true): Kandidat[] {
  const ichSelbst = mensch(zustand, ich)
  const erreichbar = inReichweite(zustand, ichSelbst)
  const alle: Kandidat[] = []
  for (const id of Object.keys(nurLesen(zustand.mitglieder))) {
    if (!gefragt(id)) continue
    const wer = mensch(zustand, id)
    const da = erreichbar(wer)
    if (da) alle.push({ id, km: da.km, score: passung(ichSelbst, wer, da.km) })
  }
  return alle.sort((a, b) => b.score - a.score || vergleich(a.id, b.id))
}

/** Whether there is somebody whom the member has not answered yet. */
export function jemandOffen(zustand: Zustand, ich: string): boolean {
  const beantwortet = nurLesen(zustand.discover.antworten)[ich] ?? {}
  const erreichbar = inReichweite(zustand, mensch(zustand, ich))
  return Object.keys(nurLesen(zustand.mitglieder)).some(
    (id) => !beantwortet[id] && erreichbar(mensch(zustand, id)),
  )
}

export const vergleich = (a: string, b: string): number => Number(a > b) - Number(a < b)
