/*
 * Supplies Turkish fragments for the consent sentence, plus a short code label.
 */
import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'koşullar',
  agb_und: 've',
  datenschutz: 'gizlilik bildirimi',
  code_kurz: 'Kod',
}
