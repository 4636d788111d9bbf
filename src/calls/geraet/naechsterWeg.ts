import type { Tonweg } from '@/platform/anruf/typen'

const REIHE: readonly Tonweg[] = ['hoerer', 'lautsprecher', 'bluetooth', 'kopfhoerer']

/** Where the sound goes with the next tap. */
export function naechsterWeg(aktiv: Tonweg | undefined, da: readonly Tonweg[]): Tonweg {
  const moeglich = REIHE.filter((weg) => weg === 'lautsprecher' || da.includes(weg))
  const jetzt = aktiv ? moeglich.indexOf(aktiv) : -1
  return moeglich[(jetzt + 1) % moeglich.length] ?? 'lautsprecher'
}
