import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'condizioni generali',
  agb_und: 'e la',
  code_kurz: 'Codice',
  datenschutz: 'dichiarazione sulla protezione dei dati',
}
