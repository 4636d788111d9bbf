import type { GeraetStand } from '../../../src/auth/typen'

/** A device waits for a yes on another. */
export interface Geraetanfrage {
  /** By which the approver names it; the new device does not know them. The last one first. */
  ids: readonly string[]
  /** Nobody's when the account does not exist: then nobody says yes. */
  mitglied: string
  /** The number or address that was given. */
  ziel: string
  geraet: string
  code: string
  versuche: number
  stand: GeraetStand['stand']
  /** The sign-in whose member has said yes. */
  durch?: string
  /** The device has been signed in. */
  geoeffnet?: boolean
  bis: number
}

/** A device signs in by itself with a key, which is kept as its hash. */
export interface Schluessel {
  mitglied: string
  hash: string
  /** The device's sign-in, with which the key ends when another device ends it. */
  anmeldung: string
  /** As of the sign-in that made it. */
  durch?: string
  geraet: string
  seit: number
}
