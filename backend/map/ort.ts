import type { Punkt } from '../../src/map/typen'
import { nurLesen } from '../lager/beobachten'
import { jeMitglied } from '../mitglieder/jeMitglied'
import { tagUm } from '../tage'
import { REGIONSORTE } from './regionsorte'

export interface Aufenthalt {
  punkt: Punkt
  /** The middle of the square in which that lies. */
  feld: Punkt
  /** How far the member looks around; 0 for the whole country. */
  km: number
  /** Where a trip has led them. */
  reise?: string
}

/** Where a member is for others: on a running trip, else at home, else somewhere in their region. */
export const aufenthalt = jeMitglied(({ profile }, wer): Aufenthalt | undefined => {
  const { reise, standort, angaben } = nurLesen(profile)[wer] ?? {}
  const heute = tagUm()
  if (reise && (reise.von ?? heute) <= heute && heute <= (reise.bis ?? heute)) {
    return { punkt: reise, feld: quadrat(reise), km: reise.radius_km, reise: reise.ort }
  }
  const punkt = standort?.wo ?? REGIONSORTE[angaben?.region ?? '']
  return punkt && { punkt, feld: quadrat(punkt), km: standort?.radius_km ?? 0 }
})

const ERDE_KM = 6371
const bogen = (grad: number) => (grad * Math.PI) / 180

export function luftlinie(a: Punkt, b: Punkt): number {
  const hoch = Math.sin(bogen(b.lat - a.lat) / 2) ** 2
  const quer = Math.sin(bogen(b.lon - a.lon) / 2) ** 2
  return 2 * ERDE_KM * Math.asin(Math.sqrt(hoch + Math.cos(bogen(a.lat)) * Math.cos(bogen(b.lat)) * quer))
}

/** The region whose largest town is nearest. */
export const naechsteRegion = (wo: Punkt): string | undefined =>
  Object.entries(REGIONSORTE)
    .map(([region, mitte]) => ({ region, km: luftlinie(wo, mitte) }))
    .sort((a, b) => a.km - b.km)[0]?.region

const gerundet = (km: number): number => Math.max(2, 5 * Math.round(km / 5))

/** How far a member has to a place that everybody may know; null while they have none themselves. */
export const kmBis = (hier: Aufenthalt | undefined, ziel: Punkt): number | null =>
  hier ? gerundet(luftlinie(hier.punkt, ziel)) : null

const QUADRAT_GRAD = 5 / (ERDE_KM * bogen(1))

/** The middle of the square of 5 km around a place. All of it looks alike from anywhere, however often one looks. */
export function quadrat({ lat, lon }: Punkt): Punkt {
  const mitte = (grad: number, seite: number) => (Math.floor(grad / seite) + 0.5) * seite
  const hoch = mitte(lat, QUADRAT_GRAD)
  // As wide for a whole degree, so that the rows stand in line and neighbours stay near.
  return { lat: hoch, lon: mitte(lon, QUADRAT_GRAD / Math.cos(bogen(Math.floor(hoch)))) }
}

/** How far apart two members are, as each may know; null while one has no place. */
export const distanz = (hier?: Wo, dort?: Wo): number | null =>
  hier && dort ? gerundet(luftlinie(hier.feld, dort.feld)) : null

type Wo = Pick<Aufenthalt, 'feld'>
