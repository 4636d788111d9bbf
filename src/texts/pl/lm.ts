import type { Uebersetzung } from '../de'

export const lm: Uebersetzung['lm'] = {
  titel: 'Więcej',
  leer: 'Wszystko mieści się na pasku.',
}
