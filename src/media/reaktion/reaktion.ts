import type { Reaktion } from '../typen'

/** The member's own reaction, "" without one. */
export const meineReaktion = (liste?: readonly Reaktion[]): string =>
  liste?.find(({ meine }) => meine)?.emoji ?? ''
