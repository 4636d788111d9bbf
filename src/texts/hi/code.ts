/*
 * A single Hindi label, the one for confirming a code.
 */
import type { Uebersetzung } from '../de'

export const code: Uebersetzung['code'] = {
  bestaetigen: 'पुष्टि करें',
}
