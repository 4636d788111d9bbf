import { hash } from '../../kennung'
import type { Mitglied } from '../../mitglied'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import type { Sitzung } from '../typen'

const HOECHSTENS = 20

/** The device's own secret, by which it is known again after a sign-out. Kept as its hash. */
export function geraetVon(c: Ruf): string | undefined {
  const geheim = c.req.header('X-Velun-Geraet')
  // Shorter ones could be guessed.
  return geheim && geheim.length >= 32 ? hash(`geraet ${geheim}`) : undefined
}

export const kennt = ({ auth }: Zustand, { id }: Mitglied, geraet: string): boolean =>
  Object.hasOwn(auth.bekannte[id] ?? {}, geraet)

/** Whether the calling device was signed in to this account before. */
export function kenntGeraet(c: Ruf, mitglied: Mitglied): boolean {
  const geraet = geraetVon(c)
  return geraet !== undefined && kennt(c.get('zustand'), mitglied, geraet)
}

/** Once for each sign-in: whoever holds one can't make many devices known. */
export function geraetMerken(c: Ruf, { id }: Mitglied, sitzung: Sitzung): void {
  if (sitzung.kennung) return
  const geraet = geraetVon(c)
  if (!geraet) return
  sitzung.kennung = geraet
  const { bekannte } = c.get('zustand').auth
  const { [geraet]: _, ...andere } = bekannte[id] ?? {}
  bekannte[id] = Object.fromEntries([...Object.entries(andere), [geraet, jetzt()]].slice(-HOECHSTENS))
}
