import type { Sitzung } from '../auth/typen'
import type { Mitglied } from '../mitglied'
import { vorbeigekommen } from '../pimo/taeglich/vorbeigekommen'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

const SPEICHERN_MS = 10 * 60_000

/** The member is using the app, signed in so. Each call says so, which is not worth saving each time. */
export function gesehen(zustand: Zustand, ich: Mitglied, sitzung: Pick<Sitzung, 'zuletzt'>): void {
  const nun = jetzt()
  zustand.auth.gesehen[ich.id] = nun
  vorbeigekommen(zustand, ich.id)
  // The clock may have been moved back too.
  for (const was of [ich, sitzung]) if (Math.abs(nun - was.zuletzt) > SPEICHERN_MS) was.zuletzt = nun
}

/** When the member last used the app, in milliseconds. */
export const zuletztGesehen = ({ auth }: Zustand, { id, zuletzt }: Mitglied): number =>
  auth.gesehen[id] ?? zuletzt
