import { jetzt } from '../uhr'
import type { Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import type { MeinProfil } from './typen'

/** A member's profile, which begins empty. */
export function meinProfil({ profile, mitglieder }: Zustand, mitglied: string): MeinProfil {
  profile[mitglied] ??= leeresProfil(mitglieder[mitglied]?.agb)
  return profile[mitglied]
}

/** The profile of who calls. */
export const meins = (c: Ruf): MeinProfil => meinProfil(c.get('zustand'), c.get('ich').id)

/** Who joins has accepted the terms in this version. */
const leeresProfil = (agb?: string | null): MeinProfil => ({
  angaben: {},
  praeferenzen: {},
  fotos: [],
  einwilligungen: agb ? { agb_datenschutz: { version: agb, seit: jetzt() } } : {},
})
