/*
 * Supplies Portuguese texts for a 'more' menu and its empty state.
 */
import type { Uebersetzung } from '../de'

export const lm: Uebersetzung['lm'] = {
  titel: 'Mais',
  leer: 'Cabe tudo na barra.',
}
