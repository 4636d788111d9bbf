import type { Uebersetzung } from '../de'

export const lm: Uebersetzung['lm'] = {
  titel: 'More',
  leer: 'Everything fits in the bar.',
}
