import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'terms',
  agb_und: 'and the',
  datenschutz: 'privacy policy',
}
