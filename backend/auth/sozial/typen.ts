export type Anbietername = 'google' | 'apple'

/** Whom a provider's signed token names. */
export interface Ausweis {
  anbieter: Anbietername
  /** The provider's own id of the person: it stays when they change their address. */
  id: string
  /** Proved by the provider; empty otherwise. */
  email: string
  vorname: string
  nachname: string
  verborgen: boolean
}

/** A new person on the way from the provider to an account. */
export interface Vorregistrierung {
  ausweis: Ausweis
  /** The account is there already when the person tries again after a lost reply. */
  mitglied?: string
  bis: number
}
