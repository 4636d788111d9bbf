import { getConnInfo } from '@hono/node-server/conninfo'
import { Abweisung } from './Abweisung'
import { t } from './texte'
import { jetzt } from './uhr'
import { type Anfrage, mitgliedZu } from './umgebung'

export const MINUTE = 60_000
export const TAG = 24 * 60 * MINUTE

/** Ends the call of a member, or of a stranger's address, that has done the same too often for now. */
export function bremsen(c: Anfrage, was: string, hoechstens: number, jeMs = 10 * MINUTE): void {
  if (darfNoch(c, was, hoechstens, jeMs)) return
  throw new Abweisung(429, t('abw.zu_oft', 'Das war etwas viel auf einmal. Bitte warte ein paar Minuten.'))
}

/** Counts it, and answers whether it may go on. */
export function darfNoch(c: Anfrage, was: string, hoechstens: number, jeMs: number): boolean {
  const { wer, n, bis } = stand(c, was, jeMs)
  if (n >= hoechstens) return false
  c.get('zustand').betrieb.gebremst[wer] = { n: n + 1, bis }
  return true
}

/** How often it may still be done for now. */
export const nochFrei = (c: Anfrage, was: string, hoechstens: number, jeMs: number): number =>
  Math.max(0, hoechstens - stand(c, was, jeMs).n)

function stand(c: Anfrage, was: string, jeMs: number) {
  const wer = `${was} ${mitgliedZu(c)?.id ?? adresse(c)}`
  const { n, bis } = c.get('zustand').betrieb.gebremst[wer] ?? { n: 0, bis: 0 }
  const noch = bis - jetzt()
  // The clock may have been moved back: nobody waits longer than the time itself.
  return noch > 0 && noch <= jeMs ? { wer, n, bis } : { wer, n: 0, bis: jetzt() + jeMs }
}

/** In IPv6 one household has more addresses than can be counted, all with the same first half. */
function adresse(c: Anfrage): string {
  // Some tests call without a connection.
  const { address = '' } = c.env ? getConnInfo(c).remote : {}
  if (address.includes('.')) return address.replace(/^.*:/, '')
  return address.replace(/::.*/, '').split(':').slice(0, 4).join(':')
}
