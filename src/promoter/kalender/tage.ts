import { gruppiert } from '@/shell/gruppiert'
import { alsDatum, tag } from '@/shell/schreibweise/zeit'
import type { Gruppe, KalenderEintrag } from './typen'

/** The day on which an entry stands: an all-day one on the day it names, others on this device's calendar. */
const tagVon = ({ ganztag, start }: KalenderEintrag): string =>
  ganztag ? start.slice(0, 10) : tag(alsDatum(start))

/** What comes from today on, day by day; within a day in the order of the back end. */
export function tage(
  eintraege: readonly KalenderEintrag[],
  gruppen: readonly Gruppe[],
): [string, KalenderEintrag[]][] {
  const heute = tag(new Date())
  const gezeigt = eintraege.filter((eintrag) => gruppen.includes(eintrag.gruppe) && tagVon(eintrag) >= heute)
  return [...gruppiert(gezeigt, tagVon)].sort(([a], [b]) => a.localeCompare(b))
}
