import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'terms',
  agb_und: 'and the',
  code_kurz: 'Code',
  datenschutz: 'privacy policy',
}
