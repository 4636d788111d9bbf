/*
 * Words the Spanish choices for preferred group size, from two people to a large group.
 */
import type { Uebersetzung } from '../de'

export const gruppe: Uebersetzung['gruppe'] = {
  zu_zweit: 'Mejor a solas los dos',
  kleine_gruppe: 'Con gusto en grupo pequeño',
  beides: 'Ambos, según el día',
  egal: 'Me da igual',
  grosse_runde: 'Con gusto en grupo grande',
}
