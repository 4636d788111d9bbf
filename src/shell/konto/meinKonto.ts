import { api } from '../daten/api'
import type { Me } from '../typen'

let erstes: { token: string; konto: Promise<Me> } | undefined

/** At a start, while the code that shows it is still on its way. */
export function kontoVorausFragen(token: string): void {
  const konto = fragen()
  // Whoever needs it hears of a failure.
  konto.catch(() => undefined)
  erstes = { token, konto }
}

/** The account as it stands now, or as it came a moment ago for the start. */
export function meinKonto(token: string): Promise<Me> {
  const konto = erstes?.token === token ? erstes.konto : fragen()
  erstes = undefined
  return konto
}

/** Other records name the member by a text, whatever this one has. */
async function fragen(): Promise<Me> {
  const konto = await api<Me>('/me')
  return { ...konto, id: String(konto.id) }
}
