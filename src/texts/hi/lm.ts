/*
 * Hindi title for further entries, and the text when none are left over.
 */
import type { Uebersetzung } from '../de'

export const lm: Uebersetzung['lm'] = {
  titel: 'और',
  leer: 'सब कुछ बार में आ जाता है।',
}
