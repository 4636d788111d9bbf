import { getConnInfo } from '@hono/node-server/conninfo'
import { Abweisung } from './Abweisung'
import { hash } from './kennung'
import { t } from './texte'
import { jetzt } from './uhr'
import { mitgliedZu, type Ruf } from './umgebung'
import type { Zustand } from './zustand'

export const MINUTE = 60_000
export const TAG = 24 * 60 * MINUTE

/** What a school or a train may do from its one address while people sign in there. */
export const VIELE = 300

/** How often something has been done, and until when that counts. */
type Zaehler = Record<string, { n: number; bis: number }>

/** Ends the call of a member, or of a stranger's address, that has done the same too often for now. */
export function bremsen(c: Ruf, was: string, hoechstens: number, jeMs = 10 * MINUTE): void {
  if (darfNoch(c, was, hoechstens, jeMs)) return
  throw jeMs < TAG ? zuOft() : heuteGenug()
}

export const zuOft = () =>
  new Abweisung(429, t('abw.zu_oft', 'Das war etwas viel auf einmal. Bitte warte ein paar Minuten.'))

export const heuteGenug = () =>
  new Abweisung(429, t('abw.tag_genug', 'Für heute ist es genug. Morgen geht es weiter.'))

/** Counts it, or so many at once, and answers whether it may go on. */
export const darfNoch = (c: Ruf, was: string, hoechstens: number, jeMs: number, viele = 1): boolean =>
  zaehlen(c.get('zustand'), `${was} ${rufer(c)}`, hoechstens, jeMs, viele)

/** The same for what counts elsewhere than with the caller, as its name says. */
export function zaehlen(
  zustand: Zustand,
  name: string,
  hoechstens: number,
  jeMs: number,
  viele = 1,
): boolean {
  const [zaehler, wo] = stelle(zustand, name, jeMs)
  const { n, bis } = gezaehlt(zaehler, wo, jeMs)
  if (n + viele > hoechstens) return false
  zaehler[wo] = { n: n + viele, bis }
  return true
}

/** What counts for a day outlives the process, and names nobody in the clear. */
const stelle = ({ betrieb }: Zustand, name: string, jeMs: number): [Zaehler, string] =>
  jeMs < TAG ? [betrieb.gebremst, name] : [betrieb.langeGebremst, hash(name)]

/** How often it may still be done for now. */
export const nochFrei = (c: Ruf, was: string, hoechstens: number, jeMs: number): number =>
  Math.max(0, hoechstens - gezaehlt(...stelle(c.get('zustand'), `${was} ${rufer(c)}`, jeMs), jeMs).n)

export function gezaehlt(zaehler: Zaehler, was: string, jeMs: number) {
  const { n, bis } = zaehler[was] ?? { n: 0, bis: 0 }
  const noch = bis - jetzt()
  // The clock may have been moved back: nobody waits longer than the time itself.
  return noch > 0 && noch <= jeMs ? { n, bis } : { n: 0, bis: jetzt() + jeMs }
}

/** Whom a call counts for. An account costs nothing: whoever signs in counts by the address, whatever token they have. */
export const rufer = (c: Ruf): string =>
  (!c.req.path.startsWith('/auth/') && mitgliedZu(c)?.id) || anschluss(c)

/** The internet address. In IPv6 one household has more than can be counted, all with the same first half. */
export function anschluss(c: Ruf): string {
  // Some tests call without a connection.
  const { address = '' } = c.env ? getConnInfo(c).remote : {}
  if (address.includes('.')) return address.replace(/^.*:/, '')
  return address.replace(/::.*/, '').split(':').slice(0, 4).join(':')
}
