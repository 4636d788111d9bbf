import type { Uebersetzung } from '../de'

export const lm: Uebersetzung['lm'] = {
  titel: 'Meer',
  leer: 'Alles past in de balk.',
}
