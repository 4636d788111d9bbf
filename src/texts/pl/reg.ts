/*
 * Supplies Polish registration wording; 'politykę prywatności' is accusative, to follow a verb.
 */
import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'regulamin',
  agb_und: 'i',
  datenschutz: 'politykę prywatności',
  code_kurz: 'Kod',
}
