/*
 * Names Portuguese frequencies, from several times a week to occasionally.
 */
import type { Uebersetzung } from '../de'

export const oft: Uebersetzung['oft'] = {
  mehrmals_woche: 'Várias vezes por semana',
  woechentlich: 'Cerca de uma vez por semana',
  ab_und_zu: 'De vez em quando',
}
