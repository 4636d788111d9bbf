import { api } from '../daten/api'
import type { Me } from '../typen'

let erstes: { token: string; konto: Promise<Me> } | undefined

/** At a start, while the code that shows it is still on its way. */
export function kontoVorausFragen(token: string): void {
  const konto = api<Me>('/me')
  // Whoever needs it hears of a failure.
  konto.catch(() => undefined)
  erstes = { token, konto }
}

/** The account as it stands now, or as it came a moment ago for the start. */
export function meinKonto(token: string): Promise<Me> {
  const konto = erstes?.token === token ? erstes.konto : api<Me>('/me')
  erstes = undefined
  return konto
}
