/*
 * Names Portuguese preferences for group size, from two people to a large group or no preference.
 */
import type { Uebersetzung } from '../de'

export const gruppe: Uebersetzung['gruppe'] = {
  zu_zweit: 'De preferência a dois',
  kleine_gruppe: 'Com gosto em grupo pequeno',
  beides: 'Ambos, depende',
  egal: 'É-me indiferente',
  grosse_runde: 'Com gosto em grupo grande',
}
