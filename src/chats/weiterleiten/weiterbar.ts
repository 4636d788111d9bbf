import { istAnfrage } from '../istAnfrage'
import type { Nachricht } from '../typen'

/** Whether a message may be passed on: what was meant for one look, or can't be seen, stays where it is. */
export function weiterbar(nachricht?: Nachricht): boolean {
  if (!nachricht || nachricht.geloescht || nachricht.empfehlung || istAnfrage(nachricht.id)) return false
  const { medium, text } = nachricht
  if (!medium) return Boolean(text)
  const { einmal, snap, sichtbar, entfernt, abgelaufen, unscharf } = medium
  return !einmal && !snap && sichtbar !== false && !entfernt && !abgelaufen && !unscharf
}
