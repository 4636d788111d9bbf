/*
 * One Hindi sentence explaining why the country is asked for.
 */
import type { Uebersetzung } from '../de'

export const lf: Uebersetzung['lf'] = {
  warum: 'देश से कीमत, मुद्रा और कर तय होते हैं — इसलिए हम एक बार पूछते हैं।',
}
