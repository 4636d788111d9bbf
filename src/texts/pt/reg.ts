/*
 * Supplies Portuguese registration wording; agb_und carries the article for 'política'.
 */
import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'condições gerais',
  agb_und: 'e a',
  code_kurz: 'Código',
  datenschutz: 'política de privacidade',
}
