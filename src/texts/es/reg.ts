import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'condiciones generales',
  agb_und: 'y la',
  datenschutz: 'política de privacidad',
}
