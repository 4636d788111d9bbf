/*
 * Words three French frequencies, from several times weekly to occasionally.
 */
import type { Uebersetzung } from '../de'

export const oft: Uebersetzung['oft'] = {
  mehrmals_woche: 'Plusieurs fois par semaine',
  woechentlich: 'Environ une fois par semaine',
  ab_und_zu: 'De temps en temps',
}
