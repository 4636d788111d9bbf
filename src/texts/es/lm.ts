import type { Uebersetzung } from '../de'

export const lm: Uebersetzung['lm'] = {
  titel: 'Más',
}
