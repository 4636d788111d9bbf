/*
 * Words Spanish availability: weekday daytime, weekday evenings, weekend or spontaneous.
 */
import type { Uebersetzung } from '../de'

export const zeit: Uebersetzung['zeit'] = {
  werktags_tag: 'Entre semana, de día',
  werktags_abends: 'Entre semana, por la noche',
  wochenende: 'El fin de semana',
  spontan: 'Espontáneamente',
}
