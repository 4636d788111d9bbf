/*
 * Supplies Spanish fragments that complete the terms sentence begun in hy.
 */
import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'condiciones generales',
  agb_und: 'y la',
  code_kurz: 'Código',
  datenschutz: 'política de privacidad',
}
