/*
 * Supplies French fragments that complete the terms sentence begun in hy.
 */
import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'conditions générales',
  agb_und: 'et la',
  code_kurz: 'Code',
  datenschutz: 'déclaration de protection des données',
}
