/*
 * Gives a French title and the text for nothing left over.
 */
import type { Uebersetzung } from '../de'

export const lm: Uebersetzung['lm'] = {
  titel: 'Plus',
  leer: 'Tout tient dans la barre.',
}
