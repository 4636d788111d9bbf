import { Abweisung } from '../Abweisung'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import { mitgliederNach } from '../mitglieder/nach'
import { t } from '../texte'
import type { Zustand } from '../zustand'

/** No mail server takes longer ones. */
const ADRESSE_MAX = 254
/**
 * One alone: what parts several in the head of a mail has no place in it. Whoever forgets the end of "gmail.com" would
 * wait for a mail in vain.
 */
const ADRESSE = /^[^\s@,;:<>()[\]"\\]+@[^\s@,;:<>()[\]"\\]+\.[^\s@,;:<>()[\]"\\.]{2,}$/

export function adresseLesen(email: unknown): string {
  const adresse = text(email).trim().toLowerCase()
  if (adresse.length > ADRESSE_MAX || !ADRESSE.test(adresse)) {
    throw new Abweisung(400, t('abw.email_falsch', 'Das ist keine gültige E-Mail-Adresse.'))
  }
  return adresse
}

const nachEmail = mitgliederNach(({ konto }) => konto.email?.toLowerCase())

export const mitEmail = (zustand: Zustand, adresse: string): Mitglied | undefined =>
  nachEmail(zustand, adresse)[0]

/** What a code proves that went to this address. */
export const adressBeweis = (adresse: string) => `email:${adresse}`
