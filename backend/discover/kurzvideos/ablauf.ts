import { TAG } from '../../bremsen'
import { nurLesen } from '../../lager/beobachten'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'

/** So late a phone may come back from where there was no net. */
const VERSAND_MS = 30 * TAG
const MINUTE_MS = 60_000

export function ablaufen({ kurzvideos }: Zustand): void {
  if (Math.abs(jetzt() - kurzvideos.durchgesehen) < MINUTE_MS) return
  kurzvideos.durchgesehen = jetzt()
  for (const [id, { at }] of Object.entries(nurLesen(kurzvideos.geloeschte))) {
    if (jetzt() > at + VERSAND_MS) delete kurzvideos.geloeschte[id]
  }
}
