import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import type { Sendung } from './typen'

const HOECHSTENS = 200

/** Nothing leaves this machine: the outbox shows what a member would receive. */
export function senden({ auth }: Zustand, sendung: Omit<Sendung, 'wann'>): void {
  auth.ausgang = [{ ...sendung, wann: jetzt() }, ...auth.ausgang].slice(0, HOECHSTENS)
}
