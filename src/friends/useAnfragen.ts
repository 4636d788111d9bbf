import { useDaten } from '@/shell/daten/useDaten'
import type { Freundschaften } from './typen'

/** How many people wait for the member's answer. */
export function useAnfragen(): number {
  const { daten, fehler } = useDaten<Freundschaften>('/me/freundschaften')
  return fehler ? 0 : (daten?.anfragen.length ?? 0)
}
