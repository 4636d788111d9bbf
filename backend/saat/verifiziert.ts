import { meinProfil } from '../profile/meinProfil'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { DEMO } from './demo'

/** Still has to make a selfie, so that it can be tried: Lea waits for a first message. */
const OHNE = 'elif'

/** Runs in old folders too, where it meets those of the demo members who are still there. */
export function demoVerifiziert(zustand: Zustand): void {
  for (const { id } of DEMO) {
    const mitglied = zustand.mitglieder[id]
    if (!mitglied?.konto.is_test || id === OHNE) continue
    mitglied.konto.selfie_verifiziert = true
    meinProfil(zustand, id).einwilligungen.biometrie ??= { version: 'v1', seit: jetzt() }
    zustand.verifikation.selfies[id] = { verfehlt: 0, seit: jetzt() }
  }
}
