import { api } from '../daten/api'
import type { Fundort, Satz } from './auftrag'

/** The records at a place that are like what was sent there. */
export async function gleiche({ weg, liste, wie }: Fundort, token: string): Promise<readonly Satz[]> {
  const antwort = await api<Record<string, Satz[]> | Satz[] | null>(weg, 'GET', undefined, { token })
  const saetze = Array.isArray(antwort) ? antwort : antwort?.[liste ?? '']
  return (saetze ?? []).filter((satz) => gleicht(satz, wie))
}

/** Whether a record has all that `wie` has, which may lie deeper in it. */
export function gleicht(satz: unknown, wie: unknown): boolean {
  if (typeof wie !== 'object' || wie === null) return satz === wie
  if (typeof satz !== 'object' || satz === null) return false
  return Object.entries(wie).every(([feld, wert]) => gleicht(satz[feld as keyof typeof satz], wert))
}
