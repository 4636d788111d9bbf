/*
 * Supplies Russian frequency answers, from several times weekly to occasionally.
 */
import type { Uebersetzung } from '../de'

export const oft: Uebersetzung['oft'] = {
  mehrmals_woche: 'Несколько раз в неделю',
  woechentlich: 'Примерно раз в неделю',
  ab_und_zu: 'Время от времени',
}
