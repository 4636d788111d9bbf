import { meinProfil } from '../../profile/meinProfil'
import { tagUm } from '../../tage'
import type { Zustand } from '../../zustand'
import { REGIONSORTE } from './regionsorte'

export type Punkt = readonly [lat: number, lon: number]

export interface Aufenthalt {
  punkt: Punkt
  /** How far the member looks around; 0 for the whole country. */
  km: number
  /** Where a trip has led them. */
  reise?: string
}

/** Where a member is for others: on a running trip, else at home, else somewhere in their region. */
export function aufenthalt(zustand: Zustand, wer: string): Aufenthalt | undefined {
  const { reise, standort, angaben } = meinProfil(zustand, wer)
  const heute = tagUm()
  if (reise && (reise.von ?? heute) <= heute && heute <= (reise.bis ?? heute)) {
    return { punkt: [reise.lat, reise.lon], km: reise.radius_km, reise: reise.ort }
  }
  const km = standort?.radius_km ?? 0
  if (standort?.wo) return { punkt: [standort.wo.lat, standort.wo.lon], km }
  const mitte = REGIONSORTE[angaben.region ?? '']
  return mitte && { punkt: mitte, km }
}

const ERDE_KM = 6371
const bogen = (grad: number) => (grad * Math.PI) / 180

export function luftlinie([lat, lon]: Punkt, [andere, dort]: Punkt): number {
  const hoch = Math.sin(bogen(andere - lat) / 2) ** 2
  const quer = Math.sin(bogen(dort - lon) / 2) ** 2
  return 2 * ERDE_KM * Math.asin(Math.sqrt(hoch + Math.cos(bogen(lat)) * Math.cos(bogen(andere)) * quer))
}

/** In steps of 5 km: nobody shall find a door by it. */
export const gerundet = (km: number): number => Math.max(2, 5 * Math.round(km / 5))

/** How far apart two members are, as each may know; null while one has no place. */
export function distanz(zustand: Zustand, ich: string, wer: string): number | null {
  const hier = aufenthalt(zustand, ich)
  const dort = aufenthalt(zustand, wer)
  return hier && dort ? gerundet(luftlinie(hier.punkt, dort.punkt)) : null
}
