/*
 * Supplies the Turkish "more" title and its nothing-left-over message.
 */
import type { Uebersetzung } from '../de'

export const lm: Uebersetzung['lm'] = {
  titel: 'Diğer',
  leer: 'Her şey çubuğa sığıyor.',
}
