/*
 * Gives a Spanish title and the text for nothing left over.
 */
import type { Uebersetzung } from '../de'

export const lm: Uebersetzung['lm'] = {
  titel: 'Más',
  leer: 'Todo cabe en la barra.',
}
