import type { Anfrage } from '../umgebung'
import { senden } from './ausgang'
import { codeErstellen } from './codes'
import { emailMaskiert, nummerMaskiert } from './nummer'

/**
 * Sends the signed-in member a code that proves `was`: to their number once that is confirmed, else to their address.
 * Answers where it went, as far as they need to know; nothing when there is neither. A number confirmed after `nummerBis` doesn't count.
 */
export function codeAnMich(
  c: Anfrage,
  was: string,
  worte: (code: string) => string,
  nummerBis = Number.POSITIVE_INFINITY,
): string | undefined {
  const { konto, nummer, nummer_seit = 0 } = c.get('ich')
  const perSms = konto.telefon_bestaetigt && nummer !== '' && nummer_seit <= nummerBis
  const an = perSms ? nummer : konto.email
  if (!an) return undefined
  const code = codeErstellen(c, was)
  senden(c.get('zustand'), { an, kanal: perSms ? 'sms' : 'email', text: worte(code), code })
  return perSms ? nummerMaskiert(an) : emailMaskiert(an)
}
