/*
 * Words the French choices for preferred group size, from two people upwards.
 */
import type { Uebersetzung } from '../de'

export const gruppe: Uebersetzung['gruppe'] = {
  zu_zweit: 'Plutôt à deux',
  kleine_gruppe: 'Volontiers en petit groupe',
  beides: 'Les deux, ça dépend',
  egal: 'Peu importe',
  grosse_runde: 'Volontiers en grand groupe',
}
