import type { Ref } from 'react'
import type { Bilddatei } from '../Sucherbild'

export interface Punkt {
  x: number
  y: number
}

/** A face in the live picture, in dots of its view. */
export interface Gesicht {
  left: number
  top: number
  width: number
  height: number
  /** How far it leans, in degrees, where the finder tells. */
  roll?: number
  linkesAuge?: Punkt
  rechtesAuge?: Punkt
}

export interface LinsenbildProps {
  ref: Ref<{ foto: () => Promise<Bilddatei> }>
  vorn: boolean
  /** Faces are looked for, here on the device. */
  sucht: boolean
  /** Under this address browsers find what finds faces. */
  finder: string
  onGesichter: (gesichter: readonly Gesicht[]) => void
  /** The camera can't be shown. */
  onFehler: () => void
}

/** More often nothing is looked for, nor more faces than these. */
export const TAKT_MS = 50
export const HOECHSTENS = 3
