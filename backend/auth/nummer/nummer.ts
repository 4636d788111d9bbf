/*
 * Brings typed numbers into one form for comparing and storing, and masks numbers and addresses
 * for showing.
 */
import { isSupportedCountry, parsePhoneNumberFromString } from 'libphonenumber-js/max'
import { Abweisung } from '../../Abweisung'
import { text } from '../../lesen'
import { t } from '../../texte'

/** The mobile number in E.164 form, however it was typed. */
export function nummerLesen(nummer: unknown, land: unknown): string {
  const heimat: string = text(land)
  const gelesen = parsePhoneNumberFromString(text(nummer), isSupportedCountry(heimat) ? heimat : undefined)
  // Some countries don't tell mobile from fixed lines by number, hence the second type.
  const mobil = gelesen?.isValid() && ['MOBILE', 'FIXED_LINE_OR_MOBILE'].includes(gelesen.getType() ?? '')
  if (!gelesen || !mobil)
    throw new Abweisung(400, t('abw.nummer_falsch', 'Das ist keine gültige Handynummer.'))
  return gelesen.number
}

/** "+41 79 ••• •• 01": enough for its owner to see a slip of the finger. */
export function nummerMaskiert(nummer: string): string {
  const lesbar = parsePhoneNumberFromString(nummer)?.formatInternational() ?? nummer
  const [land, netz, ...rest] = lesbar.split(' ')
  // Hides each digit that still has two after it: "123 45 67" becomes "••• •• 67".
  return [land, netz, rest.join(' ').replace(/\d(?=.*\d.*\d)/g, '•')].join(' ')
}

export const emailMaskiert = (email: string): string => email.replace(/^(.).*@/, '$1•••@')
