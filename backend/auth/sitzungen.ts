import { randomBytes } from 'node:crypto'
import { hash } from '../kennung'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

/** Signs the member in on one more device, which not every road names. */
export function anmelden({ auth }: Zustand, mitglied: Mitglied, geraet: unknown = ''): { token: string } {
  const token = randomBytes(32).toString('base64url')
  auth.sitzungen[hash(token)] = {
    mitglied: mitglied.id,
    geraet: text(geraet).slice(0, 60),
    seit: jetzt(),
  }
  mitglied.zuletzt = jetzt()
  return { token }
}
