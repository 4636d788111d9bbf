/*
 * Supplies Turkish frequency answers, from several times weekly to occasionally.
 */
import type { Uebersetzung } from '../de'

export const oft: Uebersetzung['oft'] = {
  mehrmals_woche: 'Haftada birkaç kez',
  woechentlich: 'Haftada yaklaşık bir kez',
  ab_und_zu: 'Ara sıra',
}
