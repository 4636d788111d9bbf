import type { ProfilAngaben, ProfilDaten } from '../../src/profile/typen'
import type { Einwilligung } from '../../src/texts/kennungen/einwilligungen'

export interface MeinProfil {
  /** Simple mode stands in the account, which "/me" answers too. */
  angaben: Omit<ProfilAngaben, 'einfache_ansicht'>
  praeferenzen: NonNullable<ProfilDaten['praeferenzen']>
  /** In the member's order; the first is the profile picture. */
  fotos: Foto[]
  /** Of those who may show one: the stored logo, or null while there is none. */
  firmenlogo?: string | null
  /** Nobody has looked at it yet, so others don't see it. */
  firmenlogo_neu?: boolean
  /** The profile picture has changed since the last selfie. */
  selfie_abgelaufen?: boolean
  einwilligungen: Partial<Record<Einwilligung, { version: string; seit: number; erstmals?: number }>>
  /** The questionnaire has been led to its end with the questions for those who look for love. */
  nach_liebe_gefragt?: true
  /** Deeper questions that the member did not want to answer. */
  uebersprungen?: string[]
  /** How far the member looks around, 0 for the whole country; and the home place, unless it is switched off. */
  standort?: { radius_km: number; wo?: { lat: number; lon: number; stadt?: string } }
  /** A trip, with its first and last day where they are set. */
  reise?: { ort: string; lat: number; lon: number; von?: string; bis?: string; radius_km: number }
}

export interface Foto {
  id: string
  /** The stored picture, under a new name with each new crop: so others may keep it by its name. */
  datei: string
  status: 'review' | 'approved' | 'rejected'
  /** Why it was rejected. */
  mangel?: 'niemand' | 'kind' | 'logo'
  /** Of the file that it came as. */
  hash?: string
}
