import type { Zustand } from '../zustand'
import type { MeinProfil } from './typen'

/** A member's profile, which begins empty. */
export function meinProfil({ profile }: Zustand, mitglied: string): MeinProfil {
  profile[mitglied] ??= { angaben: {}, dating_raum: false, praeferenzen: {}, fotos: [], einwilligungen: {} }
  return profile[mitglied]
}
