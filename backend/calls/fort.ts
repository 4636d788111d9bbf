import { gilt } from '../auth/sitzungen'
import { jetzt } from '../uhr'
import { anmeldungZu, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { STUMM_MS } from './fristen'
import type { Gefragt } from './typen'

/** A side of a call is there for as long as its device looks what is new. */
export function gefragtHaben(c: Ruf, gefragt: Gefragt): void {
  gefragt[c.get('ich').id] = { wann: jetzt(), durch: anmeldungZu(c) }
}

/** Whether a side is gone: out of reach for too long, or by a device that is signed out and goes on talking. */
export function istFort(
  zustand: Zustand,
  gefragt: Gefragt,
  wer: string,
  frist = STUMM_MS,
): 'stumm' | 'weg' | undefined {
  // A restart forgets when they last looked, and counts anew.
  gefragt[wer] ??= { wann: jetzt() }
  const { wann, durch } = gefragt[wer]
  if (durch !== undefined && !gilt(zustand, durch)) return 'weg'
  return jetzt() - wann >= frist ? 'stumm' : undefined
}
