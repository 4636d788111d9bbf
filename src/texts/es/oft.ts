/*
 * Words three Spanish frequencies, from several times weekly to occasionally.
 */
import type { Uebersetzung } from '../de'

export const oft: Uebersetzung['oft'] = {
  mehrmals_woche: 'Varias veces por semana',
  woechentlich: 'Más o menos una vez por semana',
  ab_und_zu: 'De vez en cuando',
}
