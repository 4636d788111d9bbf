/*
 * Supplies the Russian "more" title and its nothing-left-over message.
 */
import type { Uebersetzung } from '../de'

export const lm: Uebersetzung['lm'] = {
  titel: 'Ещё',
  leer: 'Всё помещается на панели.',
}
