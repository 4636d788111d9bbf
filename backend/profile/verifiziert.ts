import type { Mitglied } from '../mitglied'
import type { Zustand } from '../zustand'
import { meinProfil } from './meinProfil'

/** A selfie has proven who the member is, and they still agree to its having been looked at. */
export const verifiziert = (zustand: Zustand, { id, konto }: Mitglied): boolean =>
  konto.selfie_verifiziert && meinProfil(zustand, id).einwilligungen.biometrie !== undefined
